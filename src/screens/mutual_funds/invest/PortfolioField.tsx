/*
 * Shows the portfolio of an order as a dropdown when there are several, or as plain text when
 * there is nothing to choose. The parent owns the selection and learns of a change through
 * onChoose.
 */
import { StyleSheet } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import type { ClientGoalRow } from '../../../core/api/families/orders';
import { i18Key, useTranslation } from '../../../i18n';
import { typography } from '../../../theme';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type PortfolioFieldProps = { portfolios: readonly ClientGoalRow[]; portfolioId?: Id; onChoose: (portfolioId: Id) => void };

/** The portfolio that an order goes into: a choice, if there is one. */
export function PortfolioField({ portfolios, portfolioId, onChoose }: PortfolioFieldProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  // Two portfolios are enough for the dropdown. It reports the row's ID, the same value that
  // portfolioId is matched against.
  if (portfolios.length > 1) {
    return (
      <DropdownField
        label={t(i18Key.SELECT_PORTFOLIO)}
        placeholder={t(i18Key.SELECT_PORTFOLIO)}
        dropdownData={portfolios}
        labelField="GoalName"
        valueField="ID"
        selectedValue={portfolioId}
        onSelecteValue={onChoose}
        maxHeight={200}
      />
    );
  }
  // With one portfolio its name is shown whatever portfolioId says, and onChoose is not called.
  // With an empty list the optional access leaves the caption without a name.
  return (
    <Text style={[styles.text, { color: theme.sectorAmtPercentage }]}>
      {`${t(i18Key.PORTFOLIO)} : `}
      <Text style={[styles.text, { color: accent }]}>{portfolios[0]?.GoalName}</Text>
    </Text>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({ text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 } });

/*
 * Holds the whole application in one useInvestCFD and hands it to the pages through the context.
 * form.page decides which page is mounted, so a page loses its own local state when the other one
 * takes over, while everything in the form is kept. The head with greeting and progress stands
 * outside the context and gets its values as props.
 */
import { StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { AnimatedProgressBar } from '../../../theme/controls/AnimatedProgressBar';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { SkeletonFlash } from '../../../theme/controls/SkeletonFlash';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Card } from '../parts/Card';
import { FirstPage } from './FirstPage';
import { InvestCFDContext } from './InvestCFDContext';
import { SecondPage } from './SecondPage';
import { useInvestCFD, type InvestCFDParams } from './useInvestCFD';

/** The application for a deposit, in two pages. The payment is the third step. */
export function InvestCFDScreen({ route: { params } }: { route: { params: InvestCFDParams } }) {
  const { t } = useTranslation();
  const form = useInvestCFD(params);
  const isSecond = form.page === 2;
  // Going back from the second page leads to the first and keeps the form. The back button of the
  // device gets this only on the second page, and the one in the header does the same there; on
  // the first page the header leaves the screen.
  const turnBack = () => form.setPage(1);
  useBackButton(turnBack, isSecond);

  // The name tells two cases apart: undefined while there is no client, which shows a placeholder,
  // and an empty text for a client without a name, which shows an empty line.
  return (
    <RootView loading={form.submission.isSubmitting}>
      <DefaultHeader label={t(i18Key.FIXED_DEPOSITE)} handleBack={isSecond ? turnBack : () => pop()} />
      <View style={styles.head}>
        <TransactionInfo name={form.application.client && (form.application.client.ClientName ?? '')} />
        <InvestProgress step={form.page} />
      </View>
      <InvestCFDContext value={form}>{isSecond ? <SecondPage /> : <FirstPage />}</InvestCFDContext>
    </RootView>
  );
}

/**
 * Everything is made small first, then the first letter and each one after a space is made large.
 * 'MARY-ANN DOE' becomes 'Mary-ann Doe', as a hyphen doesn't count as a space.
 */
const capitalised = (name: string) => name.toLowerCase().replace(/(^|\s)\S/g, letter => letter.toUpperCase());

/** Greets the investor, who may be another member of the family. */
function TransactionInfo({ name }: { name?: string }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <Card>
      <View>
        <Text style={[styles.hello, { color: theme.cardTitles }]}>{`${t(i18Key.HELLO)},`}</Text>
        {name === undefined ? (
          <SkeletonFlash />
        ) : (
          <Text numberOfLines={2} ellipsizeMode="middle" style={[styles.name, { color: theme.fontColor }]}>
            {capitalised(name)}
          </Text>
        )}
      </View>
    </Card>
  );
}

/**
 * Percent shown at each page, by its number. The second page stops at 50 because the payment is
 * still to come.
 */
const PROGRESS = { 1: 10, 2: 50 };

/**
 * The text and the bar read the same entry, so they can't disagree. A further page would need its
 * own entry in PROGRESS and a wider type for step.
 */
function InvestProgress({ step }: { step: 1 | 2 }) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View style={styles.progress}>
      <View style={styles.steps}>
        <Text style={[styles.step, { color: theme.fontColor }]}>{`${t(i18Key.STEP)} ${step}/3`}</Text>
        <Text style={[styles.step, { color: theme.fontColor }]}>{`${PROGRESS[step]}%`}</Text>
      </View>
      <AnimatedProgressBar progress={PROGRESS[step]} barColor={brand} height={Matrics.ms(5)} showPercentage={false} />
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The head has the same side padding as FormPage, which keeps its cards in line with those of the
 * page below.
 */
const styles = StyleSheet.create({
  head: { gap: Matrics.ms(10), paddingHorizontal: Matrics.ms(14), paddingBottom: Matrics.ms(10) },
  hello: { fontSize: fontSizes.fs12 },
  name: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs16 },
  progress: { gap: Matrics.ms(5) },
  steps: { flexDirection: 'row', justifyContent: 'space-between' },
  step: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});

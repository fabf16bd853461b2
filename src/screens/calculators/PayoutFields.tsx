import { i18Key, useTranslation } from '../../i18n';
import { DropdownField } from '../../theme/controls/DropdownField';
import type { Choices, Payout } from './results';

const PAYOUTS: { label: string; value: Payout }[] = [
  { label: 'Monthly Payout', value: '12' },
  { label: 'Quarterly Payout', value: '4' },
  { label: 'Half Yearly Payout', value: '2' },
  { label: 'Yearly Payout', value: '1' },
  { label: 'Reinvestment (Cumulative)', value: 'compound' },
];

const COMPOUNDINGS = [
  { label: 'Monthly', value: '12' },
  { label: 'Quarterly', value: '4' },
  { label: 'Half Yearly', value: '2' },
  { label: 'Yearly', value: '1' },
];

type PayoutFieldsProps = { choices: Choices; onChoose: (changes: Partial<Choices>) => void };

/** What becomes of a deposit's interest. */
export function PayoutFields({ choices, onChoose }: PayoutFieldsProps) {
  const { t } = useTranslation();
  const look = { placeholder: '', maxHeight: 200 };
  return (
    <>
      <DropdownField
        {...look}
        label={t(i18Key.TYPE_OF_FIXED_DEPOSITE)}
        dropdownData={PAYOUTS}
        selectedValue={choices.payout}
        onSelecteValue={payout => onChoose({ payout })}
      />
      {choices.payout === 'compound' && (
        <DropdownField
          {...look}
          label={t(i18Key.COMPOUNDING_FREQUENCY)}
          dropdownData={COMPOUNDINGS}
          selectedValue={choices.compounding}
          onSelecteValue={compounding => onChoose({ compounding })}
        />
      )}
    </>
  );
}

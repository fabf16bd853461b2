import dayjs from 'dayjs';
import { useState } from 'react';
import { i18Key, useTranslation } from '../../../i18n';
import { periodOf, TRANSACTION_DURATIONS, type Period } from '../../../state/home/periods';
import { DatePicker } from '../../../theme/controls/DatePicker';
import { FilterSheet } from '../../../theme/controls/FilterSheet';
import { Popup } from '../../../theme/Popup';
import { Choice } from './Choice';
import { DateComponent } from './DateComponent';

type TransactionFilterProps = {
  visible: boolean;
  /** What the list is narrowed to now. */
  period?: Period;
  /** Without a period: all transactions again. */
  onApply: (period?: Period) => void;
  onClose: () => void;
};

/** Narrows a list of transactions to a period. What was not applied is forgotten. */
export const TransactionFilter = ({ visible, ...rest }: TransactionFilterProps) => (visible ? <OpenFilter {...rest} /> : null);

function OpenFilter({ period, onApply, onClose }: Omit<TransactionFilterProps, 'visible'>) {
  const { t } = useTranslation();
  const [duration, setDuration] = useState(period?.duration);
  const [custom, setCustom] = useState(() => (period?.duration === 'CUSTOM_PERIOD' ? period.custom : lastMonth()));
  const [picked, setPicked] = useState<'from' | 'to'>();
  const [today] = useState(() => new Date());

  function apply() {
    if (!duration) return onClose();
    if (duration === 'CUSTOM_PERIOD' && dayjs(custom.from).isAfter(custom.to, 'day')) {
      return Popup.error('start date should be less than or equal to end date');
    }
    onApply(periodOf(duration, custom));
  }

  return (
    <FilterSheet
      options={[{ name: 'duration', label: t(i18Key.TRANSACTION_DURATION) }]}
      selected="duration"
      onApply={apply}
      onReset={() => onApply()}
      onClose={onClose}>
      {TRANSACTION_DURATIONS.map(name => (
        <Choice key={name} label={t(i18Key[name])} isSelected={name === duration} onPress={() => setDuration(name)} />
      ))}
      {duration === 'CUSTOM_PERIOD' && (
        <>
          <DateComponent label="Start Date" selectedDate={custom.from} onPress={() => setPicked('from')} />
          <DateComponent label="End Date" selectedDate={custom.to} onPress={() => setPicked('to')} />
        </>
      )}
      <DatePicker
        isVisible={picked !== undefined}
        date={custom[picked ?? 'to']}
        minimumDate={today}
        onConfirm={date => {
          setCustom({ ...custom, [picked!]: date });
          setPicked(undefined);
        }}
        onCancel={() => setPicked(undefined)}
      />
    </FilterSheet>
  );
}

const lastMonth = () => ({ from: dayjs().subtract(1, 'month').toDate(), to: new Date() });

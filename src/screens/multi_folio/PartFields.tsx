import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../../theme';
import { PlainInput } from '../../theme/controls/PlainInput';
import { Choice } from './Choice';
import { Fault } from './Fault';
import { COUNTS, type Count, type Entry, type Row } from './part';

type PartFieldsProps = {
  row: Row & { change: (part: Partial<Entry>) => void };
  title: string;
  missing: string;
  /** What is wrong with the part that the client has typed. */
  fault?: string;
};

/** Which part of a folio goes: all of it, some rupees' worth, or some units. */
export function PartFields({ row: { folio, entry, change }, title, missing, fault }: PartFieldsProps) {
  const { t } = useTranslation();
  const { count, text, isChosen = false } = entry;
  const fields: [Count, string][] = [
    ['Amount', t(i18Key.AMOUNT)],
    ['Unit', t(i18Key.UNIT)],
  ];
  const shown = {
    Amount: '',
    Unit: count === 'All' ? String(folio.Free ?? 0) : '',
    All: '',
    ...(count && count !== 'All' && { [count]: text }),
  };

  return (
    <>
      <Choice
        label={title}
        missing={missing}
        disabled={!isChosen}
        dropdownData={COUNTS}
        selectedValue={count}
        // A number of rupees is no number of units.
        onSelecteValue={next => change({ count: next, text: '', left: undefined })}
      />
      <View style={styles.fields}>
        {fields.map(([kind, label]) => (
          <View key={kind} style={[styles.field, count !== kind && styles.locked]}>
            <PlainInput
              label={label}
              placeholder="0"
              isRupees={kind === 'Amount'}
              keyboardType="decimal-pad"
              editable={isChosen && count === kind}
              value={shown[kind]}
              onChangeText={typed => change({ text: typed })}
              onBlur={() => change({ left: text })}
            />
          </View>
        ))}
      </View>
      <View style={styles.fault}>
        <Fault text={fault} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: Matrics.ms(16), marginBottom: -Matrics.ms(8) },
  field: { flex: 1 },
  locked: { opacity: 0.5 },
  // There before the fault is: a field below must not move from under the finger that leaves this one for it.
  fault: { minHeight: Matrics.ms(16) },
});

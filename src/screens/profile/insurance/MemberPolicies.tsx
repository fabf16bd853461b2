import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMemberName } from '../../../session/useMemberName';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { PolicyGroup } from './groupPolicies';
import { MyInsuranceItem } from './MyInsuranceItem';

/** A member and his policies. */
export const MemberPolicies = memo(function MemberPolicies({ group, type }: { group: PolicyGroup; type: number }) {
  const { theme } = useLook();
  const name = useMemberName(group.clientId);
  return (
    <View style={styles.group}>
      <Text role="heading" style={[styles.name, { color: theme.fontColor }]}>
        {name}
      </Text>
      {group.policies.map(policy => (
        <MyInsuranceItem key={policy.ID} policy={policy} type={type} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  group: { gap: Matrics.ms(12), paddingTop: Matrics.ms(16) },
  name: { fontFamily: typography.fontFamily.GoogleSans.SemiBold, fontSize: typography.fontSizes.fs15 },
});

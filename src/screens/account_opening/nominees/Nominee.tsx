/*
 * Lays out the nominee step: a yes or no choice, a card for each row, and a button that adds
 * another. The rows and the actions on them live in `useNominees`, whose whole result is handed to
 * each card; this screen adds the lists of relationships, ID types and guardian relations. The
 * loading states of the lists are joined into one, so the page has a single loading flag and a
 * single retry. Continue runs `goOn`, which checks and saves.
 */
import { StyleSheet, View } from 'react-native';
import { together } from '../../../core/store/useLookUp';
import { ADD_NOMINEE_OPTION } from '../../../core/utils/tables';
import { i18Key, useTranslation } from '../../../i18n';
import { session } from '../../../session/slice';
import { Matrics } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { useLook } from '../../../theme/useLook';
import { StepChoice } from '../StepChoice';
import { StepPage } from '../StepPage';
import { useMasterList } from '../useMasterList';
import { NomineeCard } from './NomineeCard';
import { isMFU } from './nomineeRows';
import { useNomineeList } from './useNomineeList';
import { useNominees } from './useNominees';

/**
 * `StepChoice` is given rows with `ID` and `Name`, so the options are brought into that shape
 * once, outside the component.
 */
const WISHES = ADD_NOMINEE_OPTION.map(({ label, value }) => ({ ID: value, Name: label }));

/** Who inherits the client's investments. */
export function Nominee() {
  const { t } = useTranslation();
  const { accent } = useLook();
  const nominees = useNominees();
  const relationships = useMasterList(session.getRelationshipMasterRequest);
  const idTypes = useNomineeList(session.getNomineeIdentityTypeRequest);
  // Guardian relations are shown only at MF Utility; elsewhere the false flag keeps the request
  // from being made.
  const guardianRelations = useNomineeList(session.getNomineeGuardianRelationRequest, isMFU(nominees.exchange));
  // On "N" the cards stay in place, dimmed and closed to touch, so what was typed is still there
  // when the client goes back to "Y".
  const isWanted = nominees.choice === 'Y';
  const lists = together([relationships, idTypes, guardianRelations, ...nominees.lists]);

  return (
    <StepPage
      current={5}
      title={t(i18Key.NOMINEE_INFO)}
      line={t(i18Key.NOMINEE_INFO_DETAIL)}
      loading={nominees.waiting || lists.loading}
      retry={lists.retry}
      onContinue={nominees.goOn}>
      <StepChoice label={t(i18Key.WANT_NOMINEE)} rows={WISHES} chosen={nominees.choice} onChoose={nominees.setChoice} />
      <View pointerEvents={isWanted ? 'auto' : 'none'} aria-hidden={!isWanted} style={[styles.cards, !isWanted && styles.dimmed]}>
        {nominees.rows.map((row, index) => (
          <NomineeCard
            key={index}
            index={index}
            row={row}
            nominees={nominees}
            relationships={relationships.rows}
            idTypes={idTypes.rows}
            guardianRelations={guardianRelations.rows}
          />
        ))}
      </View>
      <CustomButton
        label={t(i18Key.ADD_ANOTHER_NOMINEE)}
        disabled={!nominees.canAdd}
        onPress={nominees.add}
        customStyle={[styles.add, { borderColor: accent }, !nominees.canAdd && styles.dimmed]}
        labelStyles={{ color: accent }}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  cards: { gap: Matrics.ms(18) },
  dimmed: { opacity: 0.4 },
  add: { width: '100%', borderWidth: 1, backgroundColor: 'transparent' },
});

import { pop } from '../../core/navigation/Navigation';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';

/** Has a place in the navigator, but no form yet. */
export const AddBankAccount = () => (
  <RootView>
    <DefaultHeader handleBack={() => pop()} />
  </RootView>
);

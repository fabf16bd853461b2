import { getClientMasterData } from './clientMaster';
import { overlayWhite } from './colours';

/** What `UtilsIndex` offers under this name. `CommonUtils` has another object that is called so. */
export const GlobalFunctions = { overlayWhite, getClientMasterData };

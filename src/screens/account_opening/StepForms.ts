import type { StoredDocument } from '../../session/openingRecords';
import type { PickedFile } from '../../core/platform/pick';
import type { AddressForm } from './steps/addressForm';
import type { BankForm } from './steps/bankForm';
import type { BasicForm } from './steps/basicForm';
import type { FatcaForm } from './steps/fatcaForm';

/** The forms of the steps as the client left them. The session keeps them, and the registration is made of them. */
export type StepForms = {
  panCard: string;
  /** The client's code at the exchange BSE; "" elsewhere. */
  tradeCode: string;
  basicInfo: BasicForm;
  address: AddressForm;
  bank: BankForm;
  fatca: FatcaForm;
  /** The chosen photo until it is uploaded, then what the back end stored. */
  signature: PickedFile | StoredDocument;
};

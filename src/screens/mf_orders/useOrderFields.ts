import { useState } from 'react';
import { i18Key } from '../../i18n';
import type { PaymentMode } from './paymentModes';

/** What the client fills in for the whole order. */
export type Form = {
  isSip: boolean;
  isFirstInstallment: boolean;
  mode: PaymentMode;
  paymentDetail: string;
  upiHandle: string;
  rationale: string;
  hasAcceptedTerms: boolean;
};

const AT_FIRST: Form = {
  isSip: false,
  isFirstInstallment: false,
  mode: i18Key.NET_BANKING,
  paymentDetail: '',
  upiHandle: '',
  rationale: '',
  hasAcceptedTerms: true,
};

export function useOrderFields() {
  const [form, setForm] = useState(AT_FIRST);
  return { form, change: (part: Partial<Form>) => setForm(current => ({ ...current, ...part })) };
}

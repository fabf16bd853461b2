import { useState } from 'react';
import type { CFDDepositSummary } from '../calculator/depositSummary';
import { useApplication } from './useApplication';
import { useBank } from './useBank';
import { useEKYC } from './useEKYC';
import { useInvestor } from './useInvestor';
import { useLists } from './useLists';
import { useSubmission } from './useSubmission';

export type InvestCFDParams = { DepositSummary: CFDDepositSummary; ClientId: number };

/** An application for a deposit, from the first page to the payment. */
export function useInvestCFD({ DepositSummary, ClientId }: InvestCFDParams) {
  const [page, setPage] = useState<1 | 2>(1);
  const { application, change } = useApplication(ClientId);
  return {
    deposit: DepositSummary,
    application,
    change,
    page,
    setPage,
    investor: useInvestor(application, change),
    account: useBank(application, change),
    offered: useLists(application, change, page === 2),
    kyc: useEKYC(application, change),
    submission: useSubmission(application, DepositSummary),
  };
}

import { createContext, use } from 'react';
import type { useInvestCFD } from './useInvestCFD';

/** The application that the sections of both pages show and fill in. */
export const InvestCFDContext = createContext<ReturnType<typeof useInvestCFD> | undefined>(undefined);

export function useDepositForm() {
  const form = use(InvestCFDContext);
  if (!form) throw new Error('A section of the application stands outside of it');
  return form;
}

import { useState } from 'react';

/** An amount that the client types. Till then the least one stands there. */
export function useRupees(least: number | null | undefined) {
  const [typed, setTyped] = useState<string>();
  return [typed ?? (least && least > 0 ? String(Math.ceil(least)) : ''), setTyped] as const;
}

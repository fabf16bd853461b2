import { useState } from 'react';
import type { Period } from '../../../state/home/periods';
import { SortAndFilterHeader } from './SortAndFilterHeader';
import { TransactionFilter } from './TransactionFilter';

type TransactionsHeaderProps = { label?: string; period?: Period; setPeriod: (period?: Period) => void };

/** Stands above transactions, and narrows them to a period. */
export function TransactionsHeader({ label, period, setPeriod }: TransactionsHeaderProps) {
  const [filters, setFilters] = useState(false);
  return (
    <>
      <SortAndFilterHeader label={label} onPress={() => setFilters(true)} />
      <TransactionFilter
        visible={filters}
        period={period}
        onApply={chosen => {
          setPeriod(chosen);
          setFilters(false);
        }}
        onClose={() => setFilters(false)}
      />
    </>
  );
}

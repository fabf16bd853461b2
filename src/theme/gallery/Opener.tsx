import { useState, type ReactNode } from 'react';
import { CustomButton } from '../controls/CustomButton';

type OpenerProps = { label: string; children: (isOpen: boolean, close: () => void) => ReactNode };

/** A button, and what it opens. */
export function Opener({ label, children }: OpenerProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <CustomButton label={label} onPress={() => setOpen(true)} />
      {children(isOpen, () => setOpen(false))}
    </>
  );
}

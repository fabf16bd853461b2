import { useState } from 'react';
import { START, type Calculator, type Texts } from './calculators';
import type { Choices } from './results';

/** What is set on the screen. It begins anew each time that a calculator is opened. */
export function useInputs({ start, modes }: Calculator) {
  const first = { ...START, ...start };
  const [texts, setTexts] = useState<Texts>(first);
  const [choices, setChoices] = useState<Choices>({ isSip: true, payout: '1', compounding: '1' });

  const write = (changes: Partial<Texts>) => setTexts(now => ({ ...now, ...changes }));
  const choose = (changes: Partial<Choices>) => setChoices(now => ({ ...now, ...changes }));
  const { liquid: _liquid, equity: _equity, ...restored } = first;

  return {
    texts,
    choices,
    write,
    choose,
    chooseMode(isSip: boolean) {
      choose({ isSip });
      if (modes?.restart) write(restored);
    },
    /** The mode and the growth of the two funds stay as they are. */
    reset() {
      write(restored);
      choose({ payout: '1', compounding: '1' });
    },
  };
}

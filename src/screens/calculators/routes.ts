import { screen } from '../../core/navigation/screen';

/** The list is a tab and a route of its own. */
export const calculatorRoutes = {
  CalculatorType: screen(async () => (await import('./CalculatorType')).CalculatorType),
  Calculator: screen(async () => (await import('./Calculator')).Calculator),
};

/** Five periods of which the chosen one is one: the round ones around it, and `between` where it lies between two of them. */
function around(period: number, between: (whole: number, lower: number) => number) {
  const whole = Math.round(period);
  const lower = whole - (whole % 5);
  const steps = whole === lower ? [-10, -5, 0, 5, 10] : [-5, 0, 5, 10];
  const round = whole > 5 ? [...steps.map(step => lower + step || 3), between(whole, lower)] : [1, 3, 5, 10, 15, whole];
  return [...new Set([...round, period])].sort((a, b) => a - b).slice(0, 5);
}

export const yearsAround = (years: number) => around(years, whole => whole);

/** From 46 to 49 months the chart shows four whole years. */
export const monthsAround = (months: number) => around(months, (whole, lower) => (whole === lower ? whole : lower === 45 ? 48 : lower + 1));

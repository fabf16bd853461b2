/** Explanations on the fund research page. */
export const ValueResearchInfoData = {
  portfolio_char: [
    {
      title: 'P/E (Price‑to‑Earnings) Ratio',
      value: 'What investors pay for each rupee of earnings. A high ratio points to expected growth, or to a high valuation.',
    },
    {
      title: 'P/B (Price‑to‑Book) Ratio',
      value: 'The share price against the net asset value. A low ratio may mean undervalued, a high one that growth is priced in.',
    },
  ],
  retrun_rankings: [
    { title: 'Fund Returns (1Y, 3Y, 5Y)', value: 'The percentage that the fund gained or lost over one, three and five years.' },
    { title: 'Category Average', value: 'The typical return of similar funds, to compare this fund against.' },
    {
      title: 'Rankings & Quartiles',
      value: "The fund's position among its peers. Rank 5 of 80, for example, means that only four similar funds did better.",
    },
    { title: 'Top Quartile (Top 25%)', value: 'Excellent performance: among the best quarter of similar funds.' },
    { title: 'Second Quartile (Next 25%)', value: 'Good performance: better than half of similar funds.' },
    { title: 'Third/Bottom Quartile (Lower 50%)', value: 'The fund did less well than half of its peers.' },
  ],
  risk_measures: [
    { title: 'Standard Deviation', value: "How much the fund's returns vary. A higher value means more volatility." },
    { title: 'Sharpe Ratio', value: 'The excess return for the total risk taken. Higher is better.' },
    {
      title: 'Beta',
      value: 'How strongly the fund follows the movements of the whole exchange. Above 1 means more volatile than the exchange.',
    },
    { title: 'R Squared', value: "The share of the fund's returns that the reference index explains." },
    { title: 'Sortino Ratio', value: 'Like the Sharpe ratio, but only the risk of losses counts. Higher is better.' },
    { title: 'Alpha', value: 'The return above what the movements of the reference index lead one to expect.' },
  ],
};

/** The distributors' sites: the app takes its colours, logos and switches from them. */
const common = {
  SiteType: 1,
  SiteTransactionId: 1,
  ExchangeId: 1,
  IsSignUpEnable: true,
  IsSignUpOTP: true,
  IsShowContactSupport: true,
  IsDigiLockerEnable: true,
  IsKYCThroughNSC: false,
};

/**
 * Each call builds new objects, and their fields are plain values, so a change that a caller makes
 * to one site doesn't reach the next caller. The shared switches are spread in first, which lets a
 * site override one by naming it afterwards, as platformSite does with IsSignUpEnable. The chart
 * colours are one string with commas between them, and their number differs: seven for the first
 * site, six for the other two. A SiteId must stay unique to tell the sites apart.
 */
export const sites = () => [
  {
    ...common,
    SiteId: 388,
    CompanyName: 'Harbour Wealth',
    primaryColor: '#1865D9',
    secondaryColor: '#12905F',
    chartColors: '#1865D9,#29D488,#FFB803,#AA60C6,#FF8A65,#39C86A,#4B7BE5',
    companylogo: 'harbour.png',
    companylogo2: 'harbour-dark.png',
    Email: 'care@harbour.example',
    Mobile: '+91 22 5550 0188',
  },
  {
    ...common,
    SiteId: 412,
    CompanyName: 'Northlight Advisors',
    primaryColor: '#0F766E',
    secondaryColor: '#F59E0B',
    chartColors: '#0F766E,#F59E0B,#4B7BE5,#AA60C6,#FF8A65,#39C86A',
    companylogo: 'northlight.png',
    companylogo2: 'northlight-dark.png',
    Email: 'hello@northlight.example',
    Mobile: '+91 80 5550 0412',
  },
  {
    ...common,
    SiteId: 415,
    CompanyName: 'Saffron Capital',
    primaryColor: '#B45309',
    secondaryColor: '#2563EB',
    chartColors: '#B45309,#2563EB,#39C86A,#AA60C6,#FF8A65,#4B7BE5',
    companylogo: 'saffron.png',
    companylogo2: 'saffron-dark.png',
    Email: 'desk@saffron.example',
    Mobile: '+91 79 5550 0415',
  },
];

/** What an app gets that serves no distributor of its own. */
export const platformSite = () => ({
  ...common,
  SiteId: 0,
  CompanyName: 'Tavrio',
  primaryColor: '#0089E3',
  secondaryColor: '#F47B20',
  chartColors: '#0089E3,#F47B20,#39C86A,#AA60C6',
  companylogo: '',
  companylogo2: '',
  Email: 'support@tavrio.example',
  Mobile: '+91 22 5550 0100',
  IsSignUpEnable: false,
});

import dayjs from 'dayjs';
import type { Id } from '../../../core/api/endpoint';

const SECTIONS = [
  'Portfolio Overview',
  'Client Allocation',
  'Client Performance',
  'Client Asset Allocation',
  'Portfolio Allocation',
  'Portfolio Performance',
  'Portfolio Asset Allocation',
  'Asset Allocation',
  'Asset Performance',
  'Product Allocation',
  'Product Performance',
  'Product Asset Allocation',
  'AMC Allocation',
  'AMC Performance',
  'AMC Asset Allocation',
  'Category/Industry Allocation',
  'Category/Industry Performance',
  'Holding Summary',
  'Transaction Statement',
  'Transaction Performance',
  'Systematic Details',
  'Analytics',
  'Unique Investments',
  'Unique Securities',
  'Unique Sectors',
  'Market Cap',
  'Credit Rating',
];
const DATE = 'DD/MM/YYYY';

type Asked = { date: Date; clientId: Id; clientIds: string; loginUserId: Id; siteId?: number };

/** Asks for a client statement with everything in it. */
export function statementForm({ date, clientId, clientIds, loginUserId, siteId }: Asked) {
  const form = new FormData();
  const parts = {
    commentary: null,
    AsOnDate: dayjs(date).format(DATE),
    disclaimer: '',
    IsBatch: 0,
    clientId,
    showMe: SECTIONS.join(),
    addUser: loginUserId,
    siteId,
    familyMemberIds: clientIds,
    SiteMemberId: loginUserId,
    CategoryId: '',
    FundId: '',
    AMCId: '',
    ScriptId: '',
    FolioId: '',
    NavDate: dayjs().subtract(1, 'day').format(DATE),
    BalType: 1,
    ProductType: '',
    BusinessType: null,
    FolioNo: '',
    Active: 1,
    DividendReinvetment: true,
    Stampduty: true,
  };
  for (const [name, value] of Object.entries(parts)) form.append(name, String(value));
  return form;
}

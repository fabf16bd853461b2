/*
 * Answers requests for product lists, purchase limits, instalment frequencies, plans, fund houses
 * and folios. The table at the end pairs a request path with either a function of the request or a
 * fixed value, and several paths share one function. Filters arrive as query strings, so the small
 * tests chosen, says and inPlan treat a missing value as no restriction. The report answers borrow
 * chosen, and the research answers borrow both chosen and inPlan, so a change to either reaches
 * those lists too.
 */
import { rowsOf, type Answers, type Ask } from '../ask.ts';
import { fundHouses, schemeOf, schemes, type Scheme } from '../data/schemes.ts';
import { priceOf, securityOf } from '../data/securities.ts';

/** "1,4" or "" for all, as filters travel. */
export const chosen = (ids: string | undefined, id: number) => !ids || ids === '0' || ids.split(',').includes(String(id));
/**
 * A blank search matches every text, because every string includes the empty string.
 */
export const says = (text: string, searched = '') => text.toLowerCase().includes(searched.trim().toLowerCase());
/** Plans travel as "direct" or "regular"; "" stands for both. */
export const inPlan = ({ plan }: Scheme, wanted = '') =>
  !['direct', 'regular'].includes(wanted.toLowerCase()) || plan === wanted.toLowerCase();

const shares = [2001, 2002, 2003, 2004, 2005].map(ID => ({ ID, Name: securityOf(ID).name }));

/**
 * With producttype 2 the five shares are searched by name alone; the plan, house and dividend
 * filters apply to schemes.
 */
const productList = ({ query }: Ask) => {
  const { plan, amc, SchemeAs, Dividend_Reinvest: reinvest } = query;
  const found =
    query.producttype === '2'
      ? shares.filter(({ Name }) => says(Name, query.Search))
      : schemes.filter(
          scheme =>
            inPlan(scheme, plan) &&
            chosen(amc, scheme.house.ID) &&
            says(scheme.Name, query.Search) &&
            (!SchemeAs || scheme.schemeAs === SchemeAs) &&
            (!reinvest || scheme.reinvest === reinvest),
        );
  // OffSet counts rows, not pages: OffSet 50 with NextRows 25 cuts positions 50 to 74. A missing
  // or zero NextRows means 25. Total is counted before the cut, so a caller can tell how many rows
  // remain.
  const from = Number(query.OffSet) || 0;
  return {
    ProductList: found
      .slice(from, from + (Number(query.NextRows) || 25))
      .map(({ ID, Name }) => ({ ID, Name, Code: schemeOf(ID)?.house.Code ?? null })),
    Total: found.length,
  };
};

const limits = ({ query }: Ask) => {
  const scheme = schemeOf(query.ProductId);
  // An unknown product falls back on 1000. The additional purchase is a fifth of the minimum but
  // not below 100: 1000 gives 200, while 300 gives 60 and is raised to 100.
  const least = scheme?.minimum ?? 1000;
  return [
    {
      Minimum_Purchase_Amount: least,
      Minimum_Additional_Purchase_Amount: Math.max(100, least / 5),
      Maximum_Purchase_Amount: 10_000_000,
      Purchase_Amount_Multiplier: 1,
      RiskId: scheme?.category.risk ?? 3,
    },
  ];
};

const frequencies = ({ query }: Ask) => {
  const scheme = schemeOf(query.ProductId);
  const row = (SIP_FREQUENCY: string, least: number, instalments: number) => ({
    SIP_FREQUENCY,
    SIP_DATES: '1,5,10,15,20,25,28',
    SIP_MINIMUM_INSTALLMENT_AMOUNT: least,
    SIP_MULTIPLIER_AMOUNT: 100,
    SIP_MINIMUM_INSTALLMENT_NUMBERS: instalments,
    SIP_MAXIMUM_INSTALLMENT_NUMBERS: 999,
    RiskId: scheme?.category.risk ?? 3,
  });
  // NSE names them all in one row.
  if (query.exchange === '2') return [row('MONTHLY,QUARTERLY', 500, 6)];
  return [row('MONTHLY', 500, 6), row('WEEKLY', 500, 12), row('QUARTERLY', 1500, 4)];
};

/** A folio holds all schemes that its owner has of the house. */
function folios(ask: Ask) {
  const held = rowsOf(ask, ask.data.folios, ask.query.ClientId).filter(({ scheme }) => scheme.house.ID === Number(ask.query.OwnerId));
  // The Set keeps one entry per number in order of first sight, so several schemes in one folio
  // give one row and $id counts up from "1" without gaps.
  const numbers = [...new Set(held.map(({ FolioNo }) => FolioNo))];
  return numbers.map((FolioNo, index) => ({ $id: String(index + 1), FolioNo, DPC: null, TRXNDATE: null }));
}

/** Products, schemes and folios. */
export const products: Answers = {
  'Api/Product/GetAllProductList': productList,
  'Api/Product/GetAllNSEProductList': productList,
  'Api/Product/GetAllMFUProductList': productList,
  'Api/Product/GetAllMFProductList': ({ query }: Ask) => {
    const found = schemes.filter(
      scheme =>
        inPlan(scheme, query.plan) &&
        says(scheme.Name, query.search) &&
        chosen(query.categoryId, scheme.category.ID) &&
        chosen(query.amcId, scheme.house.ID) &&
        chosen(query.assetId, scheme.category.asset),
    );
    // Pages count from zero here: pageIndex 2 with pageSize 25 starts at position 50. Both must be
    // sent, since a missing one turns into NaN and slice then returns an empty list.
    const from = Number(query.pageIndex) * Number(query.pageSize);
    return {
      Status: 1,
      Data: found.slice(from, from + Number(query.pageSize)).map(({ ID, Name }) => ({ ID, Name })),
      RecordsCount: found.length,
    };
  },
  'Api/Product/GetLiveProductRatesDetail': ({ query }: Ask) => {
    const security = securityOf(Number(query.productId));
    // Both prices are rounded to two decimals before they are compared, so Low and High are
    // exactly the smaller and the larger of Close and PreClose.
    const [Close, PreClose] = [priceOf(security, 0), priceOf(security, 1)].map(price => Math.round(price * 100) / 100);
    return { RateDetails: { Low: Math.min(Close, PreClose), High: Math.max(Close, PreClose), PreClose, Close } };
  },
  'Api/Product/GetMinProductAmount': limits,
  'Api/Product/GetNSEProductListByProductId': limits,
  'Api/Product/GetMFUProductListByProductId': limits,
  'Api/Product/SIPAmountDetails': frequencies,
  'Api/Product/GetDateFromSystematicFrequencyMaster': { Dates: '1,5,10,15,20,25' },
  'Api/Product/GetAllProductOwner': fundHouses,
  'Api/Orders/GetSchemePlan': {
    SchemeDetails: [
      { Name: 'Regular', Value: 'regular' },
      { Name: 'Direct', Value: 'direct' },
    ],
  },
  'Api/Model/GetFolioByClientIdOwnerId': folios,
  'Api/Folio/GetFolioModal': (ask: Ask) => {
    const { data, query } = ask;
    const client = data.clients.find(({ ID }) => ID === Number(query.ClientId));
    const bank = data.bankAccounts.find(({ ClientId }) => ClientId === client?.ID);
    const trading = data.tradingAccounts.find(({ ClientId }) => ClientId === client?.ID);
    // The lookups above tolerate an unknown client through client?.ID. Below this line the client
    // is certain, but bank, trading and home may still be absent, which leaves the fields read
    // from them undefined.
    if (!client) return { Model: null };
    const { home } = client;
    return {
      Model: {
        PrimaryDetails: { FOLIONO: query.FolioNo },
        HolderContactBankDetails: {
          HolderName: client.CLIENTNAME,
          PANNO: client.PANNO,
          BIRTHDATE: `${client.BIRTHDATE}T00:00:00`,
          HOLDINGNATURE: trading?.HoldingNature,
          TAXSTATUS: 'Individual',
          EMAIL: client.EMAIL,
          MOBILENO: client.MOBILE,
          ADDRESS1: home?.street,
          ADDRESS2: home?.area,
          ADDRESS3: home && `${home.city} ${home.pin}`,
          BANKNAME: bank?.BankName,
          BRANCH: bank?.BranchName,
          ACCOUNTNO: bank?.AccNo,
          ACCOUNTTYPE: 'Savings',
          NOMINEENAME1: trading?.NomineeName,
          NOMINEERELATION1: trading?.NomineeName ? 'Family' : null,
        },
      },
    };
  },
};

/*
 * Answers requests for transactions, orders, instalment plans and downloadable reports. Most
 * answers start from heldBy, which gives holdings, or from rowsOf, which gives stored rows, then
 * filter, reshape and sometimes page them. Files leave in two forms: base64 text inside an object,
 * or raw bytes with a content type. Client statements take three calls in order:
 * InsertReportInformation stores a request in ask.data.statements, GetPortfolioReports tells how
 * far it is, and DownloadPortFolioReport builds the PDF once enough time has passed. Days are
 * handled as counts back from today, so a larger number is an earlier day.
 */
import type {
  OrderStatusLogRow,
  Page,
  PortfolioReportRow,
  SIPReportAnswer,
  TradeOrderRow,
  TransactionRow,
} from '../../src/core/api/families/reportRecords.ts';
import { reply, rowsOf, type Answers, type Ask } from '../ask.ts';
import { daysSince, inDays, localTime } from '../data/days.ts';
import { instalments, standing, type Holding } from '../data/holdings.ts';
import type { Statement } from '../data/index.ts';
import { isSystematic, type Order } from '../data/orders.ts';
import { amounts } from '../data/summary.ts';
import { pdf } from '../files/pdf.ts';
import { xlsx } from '../files/xlsx.ts';
import { heldBy } from './portfolio.ts';
import { chosen } from './products.ts';

/** One page of a list. The query's names differ a little from call to call. */
function page<Row>(rows: Row[], query: Record<string, string>, date: (row: Row) => string): Page<Row> {
  // Pages count from zero: pageIndex 1 with pageSize 25 gives positions 25 to 49.
  const { pageIndex = '0', pageSize = '25', sortDirection = 'desc' } = query;
  const sign = sortDirection === 'asc' ? 1 : -1;
  // The rows are copied first because sort works in place and would reorder the caller's array.
  // Dates are compared as text, which needs them in year-month-day order; rows of equal date keep
  // their order.
  const sorted = [...rows].sort((a, b) => sign * date(a).localeCompare(date(b)));
  const from = Number(pageIndex) * Number(pageSize);
  return { Model: sorted.slice(from, from + Number(pageSize)), Total: rows.length };
}

const YEAR = 365;
/** Deposits, corporate bonds, gold bonds and government securities: the report has their rate in the place of a price. */
const RATED = [5, 34, 45, 46];

/**
 * Turns the trades of one holding into report rows. The ID joins folio and position, so the third
 * trade of folio 12 gets 12002. Units lose their sign, and the price is amount by units to four
 * decimals: 1000 for 3 units gives 333.3333, and zero units give 0 instead of a division by zero.
 * InvestmentPeriod adds the days since the trade to the days until maturity: 365 and 730 make 3
 * years.
 */
const transactions = ({ row, position: { security, trades } }: Holding): TransactionRow[] =>
  trades.map(({ days, type, units, amount }, index) => ({
    ID: (row.FolioID ?? 0) * 1000 + index,
    InvestmentName: row.ScriptName,
    TransactionType: type,
    TransactionDate: inDays(-days),
    Amount: amount,
    Units: security.interest && row.CurrentUnits === 1 ? 1 : Math.abs(units),
    UnitPricePerUnit:
      (RATED.includes(security.type) && security.interest) || (units && Math.round((amount / Math.abs(units)) * 10_000) / 10_000),
    MaturityDate: row.MaturityDate,
    InvestmentPeriod: security.matures ? Math.round((days - daysSince(security.matures)!) / YEAR) : null,
    Folio: row.FolioNo || null,
    ISIN: row.ISIN,
    Code: row.Code,
    PortfolioName: null,
  }));

/**
 * Because days count backwards, the start of the range is the larger number: from 30 days ago to
 * 10 days ago keeps 30 down to 10, both ends included. Without a start nothing is too old; without
 * an end the range stops at today, so later dates drop out.
 */
const between = (from: string | undefined, to: string | undefined) => (date: string) => {
  const days = daysSince(date) ?? 0;
  return days <= (daysSince(from) ?? Infinity) && days >= (daysSince(to) ?? 0);
};

/**
 * Holdings are filtered before their trades are unfolded, since product, scheme, folio and house
 * belong to the holding; the dates belong to the trades and are tested afterwards. Both
 * categoryType and assetType are matched against CategoryId, and categoryType wins if both are
 * sent.
 */
function transactionReport(ask: Ask) {
  const { ClientId, FromDate, ToDate, productType, schemeName, folioNo, amc, categoryType, assetType } = ask.query;
  const inTime = between(FromDate, ToDate);
  const rows = heldBy(ask, ClientId)
    .filter(
      ({ row }) =>
        chosen(productType, row.ProductTypeId) &&
        chosen(schemeName, row.ScriptId!) &&
        (!folioNo || row.FolioNo === folioNo) &&
        chosen(amc, row.AMCId!) &&
        chosen(categoryType || assetType, row.CategoryId!),
    )
    .flatMap(holding => {
      // The goal hangs on the holding, so it is looked up once and its name written over the null
      // that transactions leaves in each row.
      const goal = ask.data.goals.find(({ ID }) => ID === holding.GoalId);
      return transactions(holding).map(row => ({ ...row, PortfolioName: goal?.GoalName ?? null }));
    });
  return page(
    rows.filter(({ TransactionDate }) => inTime(TransactionDate!)),
    ask.query,
    ({ TransactionDate }) => TransactionDate!,
  );
}

/**
 * Without a client the ids of all clients in ask.data are passed, so the order lookups by id need
 * no ClientId in the query.
 */
const ownOrders = (ask: Ask, clients?: unknown) => rowsOf(ask, ask.data.orders, clients ?? ask.data.clients.map(({ ID }) => ID));

function tradeOrders(ask: Ask): Page<TradeOrderRow> {
  const inTime = between(ask.query.FromDate, ask.query.ToDate);
  const found = ownOrders(ask, ask.query.ClientId).filter(
    order => chosen(ask.query.productType, order.productType) && inTime(order.TransactionDate),
  );
  // Paging comes before the log is taken off, so just the rows of this page are copied.
  const { Model, Total } = page(found, ask.query, ({ TransactionDate }) => TransactionDate);
  return { Model: Model!.map(({ log: _, ...order }) => order), Total };
}

/**
 * Makes the handler for one half of an order set: the same OrderSetId answers with systematic
 * orders on one path and with the others on the second path.
 */
const ofOrderSet = (systematic: boolean) => (ask: Ask) => {
  const found = ownOrders(ask).filter(order => order.OrderSetId === Number(ask.query.OrderSetId) && isSystematic(order) === systematic);
  return page(
    found.map(({ log: _, ...order }) => order),
    ask.query,
    ({ TransactionDate }) => TransactionDate,
  );
};
/**
 * The two log paths name the order id differently in the query, so the name is given here and a
 * handler comes back. An order that is not found gives an empty log.
 */
const logOf =
  (key: string) =>
  (ask: Ask): OrderStatusLogRow[] => {
    const order = ownOrders(ask).find(({ ID }) => ID === Number(ask.query[key]));
    if (!order) return [];
    // Of a SIP, the first units are a step of their own.
    const first = order.Transaction === 'SIP' ? instalments(order).slice(0, 1) : [];
    // The allotment follows the stored log as an added row. It is built for the answer and not
    // pushed into order.log, which would otherwise grow with each request.
    return [...order.log, ...first.map(days => ({ Status: 'Units allotted', StatusDate: inDays(-days), AddDate: inDays(-days) }))];
  };

/** The instalments that still run. */
function sips(ask: Ask): SIPReportAnswer {
  // Status is text here, so the comparison is with '0' as a string; orders with that status are
  // left out of both the rows and the total.
  const running = ownOrders(ask, ask.query.ClientId).filter(({ Transaction, Status }) => Transaction === 'SIP' && Status !== '0');
  const row = (order: Order) => ({
    ClientId: order.ClientId,
    Investor: ask.data.clients.find(({ ID }) => ID === order.ClientId)?.CLIENTNAME ?? '',
    Scheme: order.SecurityName,
    Folio: order.FolioNo,
    Amount: order.Amount ?? 0,
    StartDate: order.StartDate ?? order.TransactionDate,
    EndDate: order.EndDate ?? null,
    Frequency: order.Frequency ?? 'MONTHLY',
    BankName: order.BankName || null,
    Accno: order.AccNo ? String(order.AccNo) : null,
    Code: order.Logo,
  });
  const total = { Amount: running.reduce((sum, { Amount }) => sum + (Amount ?? 0), 0) };
  return { SIPDetailList: running.map(row), SIPDetailReportTotal: running.length ? total : null };
}

/**
 * The order of these seven headings is also the order of the cells in holdingRows and of WIDTHS. A
 * new column has to be added to all three and to the total line of holdingPdf.
 */
const HEADINGS = ['Client', 'Product', 'Investment', 'Folio', 'Invested', 'Current value', 'Gain'];
const holdingRows = (held: Holding[]) =>
  held.map(({ row }) => [
    row.ClientName!,
    row.ProductType!,
    row.ScriptName!,
    row.FolioNo ?? '',
    row.InvestedCapital!,
    row.CurrentValue!,
    row.NetPL!,
  ]);
/** What was sold from one day to another, with what it gained. */
const gainRows = ({ query }: Ask, held: Holding[]) =>
  held.flatMap(({ row, position }) => {
    // Gains are the difference between two standings. The first is taken one day before FromDate,
    // so that sales on FromDate itself count: a start 30 days ago is measured against day 31.
    // Without FromDate everything up to ToDate counts.
    const [before, after] = [standing(position, (daysSince(query.FromDate) ?? Infinity) + 1), standing(position, daysSince(query.ToDate))];
    // Rounding comes before the test below, so that a tiny floating-point remainder does not
    // produce a row of zeros.
    const [short, long] = (['short', 'long'] as const).map(kind => Math.round((after.earned[kind] - before.earned[kind]) * 100) / 100);
    return short || long ? [[row.ClientName!, row.ScriptName!, short, long]] : [];
  });

const WIDTHS = [16, 16, 42, 12, 13, 14, 13];
const inColumns = (cells: (string | number)[], widths = WIDTHS) =>
  cells
    .map((value, at) => {
      // One character less than the column, because the join adds the space: a width of 16 holds
      // 15 characters. Text that is too long is cut, but a number is printed in full and may push
      // the rest of its line to the right.
      const width = widths[at] - 1;
      return typeof value === 'number' ? value.toLocaleString('en-IN').padStart(width) : value.slice(0, width).padEnd(width);
    })
    .join(' ');

/** The back end names the day of a report in several ways. Without one it is today. */
const dayOf = ({ transdate, AsOnDate }: Record<string, string>) => Math.max(0, daysSince(transdate ?? AsOnDate) ?? 0);

function holdingPdf(title: string, ask: Ask, clients: unknown, day: number) {
  // The rows and the totals come from the same holdings of the same day, so the last line agrees
  // with the lines above it.
  const held = heldBy(ask, clients, day);
  const { InvestedCapital, CurrentValue, NetPL } = amounts(held);
  return pdf(`${title} as on ${inDays(-day).slice(0, 10)}`, [
    inColumns(HEADINGS),
    '',
    ...holdingRows(held).map(row => inColumns(row)),
    '',
    inColumns(['Total', '', '', '', InvestedCapital, CurrentValue, NetPL]),
    '',
    `Rupees. Made on ${localTime().slice(0, 10)}.`,
  ]);
}

const asText = (file: Buffer) => ({ ReportByte: file.toString('base64') });
const asFile = (file: Buffer, type: string) => reply(200, file, { 'Content-Type': type });
const XLSX = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

const holdingReport = (ask: Ask) => asText(holdingPdf('Holding report', ask, ask.query.clientId, dayOf(ask.query)));

/** A statement is ready some seconds after it was asked for. */
const READY = 6000;
function statementRow({ ID, asked, AsOnDate }: Statement): PortfolioReportRow {
  // The state is worked out from the time of asking at each call and is not stored: 0 up to 3
  // seconds, 1 up to 6 seconds, then 2 with ISPDFExists at 1.
  const age = Date.now() - asked;
  const ready = age > READY;
  return { ID, AddDate: localTime(asked), AsOnDate, ReportStatus: ready ? 2 : age > READY / 2 ? 1 : 0, ISPDFExists: Number(ready) };
}

/** Transactions, order history and reports. */
export const reports: Answers = {
  'Api/Reports/TransactionsReportForMobile': transactionReport,
  'Api/Reports/GetTransactions': (ask: Ask) => {
    const { ClientId, scriptId, folioNo } = ask.query;
    const isAsked = ({ row }: Holding) => chosen(scriptId, row.ScriptId!) && (!folioNo || row.FolioNo === folioNo);
    return heldBy(ask, ClientId).filter(isAsked).flatMap(transactions);
  },
  'Api/Reports/TradeOrders': tradeOrders,
  'Api/orders/GetOrdersByOrderSet': ofOrderSet(false),
  'Api/Orders/GetSystematicOrderListByOrderSet': ofOrderSet(true),
  'Api/orders/GetOrderStatusLog': logOf('OrderId'),
  'Api/Orders/GetSystematicOrderLogBySysOrderId': logOf('systematicOrderId'),
  'POST Api/Orders/GetSIPReportList': sips,
  'Api/Orders/GetMinTransactionDate': (ask: Ask) => {
    // The largest count of days is the earliest trade. Without trades the answer is empty, as
    // Math.max of nothing is -Infinity and makes no date.
    const days = heldBy(ask, ask.query.clientId).flatMap(({ position }) => position.trades.map(trade => trade.days));
    return days.length ? [{ minDate: inDays(-Math.max(...days)) }] : [];
  },

  'Api/CrystalReport/Report': holdingReport,
  'Api/Dashboard/ClientPortfolioValuationPDFReport': holdingReport,
  'Api/ExportPDF/Generate': holdingReport,
  'Api/ExportPDF/ExcelHoldingPortfolioValuationReport': (ask: Ask) =>
    asFile(xlsx([HEADINGS, ...holdingRows(heldBy(ask, ask.query.clientId, dayOf(ask.query)))]), XLSX),
  'Api/Dashboard/CapitalGainPdf': (ask: Ask) =>
    asText(
      pdf(
        `Capital gains from ${ask.query.FromDate} to ${ask.query.ToDate}`,
        gainRows(ask, heldBy(ask, ask.query.clientId)).map(row => inColumns(row, [20, 42, 16, 16])),
      ),
    ),
  'Api/Dashboard/CapitalGainExcel': (ask: Ask) =>
    asFile(xlsx([['Client', 'Investment', 'Short term', 'Long term'], ...gainRows(ask, heldBy(ask, ask.query.clientId))]), XLSX),
  'Api/Reports/Generate_BR_BP_Report': (ask: Ask) => asText(holdingPdf('Cash flow report', ask, ask.query.ClientId, dayOf(ask.query))),
  'Api/Reports/GetReportFieldHideShowCongifuration': [{ IsConsolidated: false }],

  'POST Api/Reports/InsertReportInformation': async (ask: Ask) => {
    const form = await ask.form();
    const ClientId = Number(form.get('clientId'));
    // One above the highest ID so far. The 0 makes the first statement number 1 when the list is
    // empty.
    const ID = Math.max(0, ...ask.data.statements.map(one => one.ID)) + 1;
    // Turns DD/MM/YYYY into YYYY-MM-DD with midnight as its time. Text of another shape passes
    // through unchanged.
    const AsOnDate = String(form.get('AsOnDate')).replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1T00:00:00');
    // The newest statement goes to the front. It keeps the family members that were chosen, or the
    // client alone if none were, and the download reads them from here.
    ask.data.statements.unshift({ ID, ClientId, clients: String(form.get('familyMemberIds') || ClientId), asked: Date.now(), AsOnDate });
    return { ID };
  },
  'Api/Reports/GetPortfolioReports': (ask: Ask) => rowsOf(ask, ask.data.statements, ask.query.clientId).map(statementRow),
  'Api/Reports/DownloadPortFolioReport/': (ask: Ask) => {
    const found = rowsOf(
      ask,
      ask.data.statements,
      ask.data.clients.map(({ ID }) => ID),
    ).find(({ ID }) => ID === Number(ask.rest));
    // An unknown statement and one that is not ready yet get the same 404.
    if (!found || !statementRow(found).ISPDFExists) return reply(404, { message: 'This report is not there.' });
    // The PDF is made at download from the stored clients and date; the statement itself holds no
    // file.
    return asFile(holdingPdf('Client statement', ask, found.clients, dayOf({ AsOnDate: found.AsOnDate })), 'application/pdf');
  },
};

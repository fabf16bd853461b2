/*
 * Lays out one holding as a column of cards, from its own figures down to a risk dial. Nothing is
 * fetched here: useFundSheet reads the store, and each section gets its own slice of that with its
 * own waiting flag, so sections fill in independently. The one request that starts here is a chip
 * press, which goes up through getGraphDetails; the new rows then come back by way of the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../../../core/api/families/portfolioRecords';
import { writeDay } from '../../../../core/utils/days';
import { i18Key, useTranslation } from '../../../../i18n';
import { CONST, IMAGES, Matrics } from '../../../../theme';
import { Chips } from '../../../../theme/controls/Chips';
import { weightText } from '../../../dashboard/analysis/weights';
import { HoldingCard } from '../../../holding_details/HoldingCard';
import { RedeemComponent } from '../../../holding_details/RedeemComponent';
import { RedeemToday } from '../../../holding_details/RedeemToday';
import { SheetCard } from '../../../holding_details/SheetCard';
import { DashedLineItemView } from '../DashedLineItemView';
import { MFDetailsLineChart } from '../MFDetailsLineChart';
import { riskOf } from '../risk';
import { Riskometer } from '../Riskometer';
import { PERIOD_CHIPS, type Period } from '../trailingReturns';
import { AboutFund } from './AboutFund';
import { Allocation } from './Allocation';
import { FundOverViewItem } from './FundOverViewItem';
import { useFundSheet } from './useFundSheet';

type DetailsSheetProps = {
  data: HoldingRow;
  /** Asked for the returns of a period when its chip is pressed. */
  getGraphDetails: (period: Period) => void;
  /** The period whose returns are asked for when the sheet opens. */
  selectedGraphFilter: Period;
};

/** A holding, what redeeming it today would bring, and its fund. It shows what the store holds: its host asks for all of it. */
export function DetailsSheet({ data, getGraphDetails, selectedGraphFilter }: DetailsSheetProps) {
  const { t } = useTranslation();
  const sheet = useFundSheet();
  // The prop only seeds this state, so a later change of selectedGraphFilter does not move the
  // chip while the sheet stays mounted.
  const [period, setPeriod] = useState(selectedGraphFilter);
  // useFundSheet puts an empty object in place of an absent overview, so this read works before
  // the answer has come. A falsy risk leaves the Riskometer out.
  const risk = riskOf(sheet.overview.MRRiskOverall);
  const choose = (chosen: Period) => {
    // The chip moves at once, without waiting for the returns of the chosen period to arrive.
    setPeriod(chosen);
    getGraphDetails(chosen);
  };

  // The returns card stays up while its answer is awaited, because the hook then gives an empty
  // list and the length test alone would hide the card together with its chips. Once an answer
  // without rows is in, the card goes. Holdings are keyed by index since two of them may bear the
  // same name.
  return (
    <View style={styles.sheet}>
      <HoldingCard holding={data} gainLabel={i18Key.ONLY_GAIN_LOSS} />
      <RedeemToday>
        <RedeemComponent label={t(i18Key.GAIN_TAXES)} data={sheet.redemption} />
        <RedeemComponent label={t(i18Key.EXIT_LOAD)} data={sheet.redemption} />
      </RedeemToday>
      {(sheet.awaitsReturns || sheet.returns.length > 0) && (
        <SheetCard title={t(i18Key.TRAILING_RETURNS)} waiting={sheet.awaitsReturns}>
          <MFDetailsLineChart data={sheet.returns} graphWidth={Matrics.ms(310)} />
          <Chips label={t(i18Key.TRAILING_RETURNS)} options={PERIOD_CHIPS} selected={period} onSelect={choose} />
        </SheetCard>
      )}
      <FundOverview overview={sheet.overview} managers={sheet.managers} waiting={sheet.awaitsOverview} />
      <Allocation allocation={sheet.allocation} portfolio={sheet.portfolio} waiting={sheet.awaitsAllocation} />
      {sheet.holdings.length > 0 && (
        <SheetCard title={t(i18Key.HOLDINGS)}>
          {sheet.holdings.map(({ Name, Weighting }, index) => (
            <DashedLineItemView key={index} name={Name} value={weightText(Weighting)} />
          ))}
        </SheetCard>
      )}
      <AboutFund strategy={sheet.overview.ICInvestmentStrategy} allocation={sheet.allocation} />
      {risk && (
        <Riskometer
          title={t(i18Key.RISK_METER)}
          risk={risk}
          size={100}
          sentence={`${t(i18Key.INVESTERS_MSG)} ${`${risk.name} ${t(i18Key.RISK)}`.toLowerCase()}`}
        />
      )}
    </View>
  );
}

/**
 * The overview's type is taken from the hook's return value, so a field added to the record there
 * can be read here without a second declaration.
 */
type FundOverviewProps = { overview: ReturnType<typeof useFundSheet>['overview']; managers: string; waiting: boolean };

function FundOverview({ overview, managers, waiting }: FundOverviewProps) {
  const { t } = useTranslation();
  const { FSCBIInceptionDate: launch, PSRPTotalMarketValueNet: assets } = overview;
  // Missing facts mostly become a dash. The expense ratio uses ??, so a ratio of 0 is still shown,
  // whereas assets of 0, like absent or unreadable ones, give the dash. Assets of 1234.5 read
  // 1234.50 after the rupee sign.
  return (
    <SheetCard title={t(i18Key.FUND_OVERVIEW)} waiting={waiting}>
      <FundOverViewItem icon={IMAGES.DATEPICKER} label={t(i18Key.LAUNCH_DATE)} value={writeDay(launch, 'DD-MM-YYYY') || '-'} />
      <FundOverViewItem icon={IMAGES.EXPENSE} label={t(i18Key.NET_EXPENSE_RATIO)} value={overview.ARFNetExpenseRatio ?? '-'} />
      <FundOverViewItem icon={IMAGES.CATEGORY} label={t(i18Key.CATEGORY)} value={overview.FSCBICategoryName ?? '-'} />
      <FundOverViewItem icon={IMAGES.AUM} label={t(i18Key.AUM)} value={Number(assets) ? CONST.RUPEE + Number(assets).toFixed(2) : '-'} />
      <FundOverViewItem icon={IMAGES.INCEPTION} label={t(i18Key.INDEX_NAME)} value={overview.PrimaryIndexName ?? '-'} />
      <FundOverViewItem icon={IMAGES.RUPEE} label={t(i18Key.INVESTMENT_STYLE)} value={overview.PSRPEquityStyleBoxLongName} />
      {managers !== '' && <FundOverViewItem isLast icon={IMAGES.USER} label={t(i18Key.FUND_MANAGERS)} value={managers} />}
    </SheetCard>
  );
}

const styles = StyleSheet.create({ sheet: { gap: Matrics.ms(16), padding: Matrics.ms(14), paddingBottom: Matrics.ms(100) } });

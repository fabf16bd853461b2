import { use, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { pop } from '../../../core/navigation/Navigation';
import { Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { RootView } from '../../../theme/controls/RootView';
import { ScrollSheetUp } from '../../holding_details/DetailSheet';
import { FundOrderButtons } from './FundOrderButtons';
import type { PickedScheme } from './fundResearch';
import { ResearchPage } from './ResearchPage';
import { useFundResearch } from './useFundResearch';

/** What the page of a scheme is opened with. */
export type MfInvestDetailsParams = {
  /** `value` is the scheme's product id. */
  MfInfo?: PickedScheme & { value?: Id | null; CurrentUnits?: number; CurrentValue?: number };
  selectedUccId?: Id;
  exchangeId?: Id | null;
  selectedPortfolioId?: Id;
  dividentReinvestment?: string | null;
  /** It is drawn inside another page, which has a head, a scroll and orders of its own. */
  isCompoenet?: boolean;
};

type MfInvestDetailsProps = {
  route: { params: MfInvestDetailsParams };
  /** Tells the page around it whether it may scroll. */
  onTouchChart?: (canScroll: boolean) => void;
};

/** All that is known of a scheme, and the way to buy it. A press on another one while this page opens starts it anew. */
export function MfInvestDetails({ route: { params }, onTouchChart }: MfInvestDetailsProps) {
  return <SchemePage key={params.MfInfo?.value} params={params} onTouchChart={onTouchChart} />;
}

function SchemePage({ params, onTouchChart }: Pick<MfInvestDetailsProps, 'onTouchChart'> & { params: MfInvestDetailsParams }) {
  const { research, trouble, retry } = useFundResearch(params.MfInfo);
  const [canScroll, setCanScroll] = useState(true);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const scrollUp = (distance: number) => scroll.current?.scrollTo({ y: offset.current - distance, animated: false });

  const scrollSheetUp = use(ScrollSheetUp);

  if (params.isCompoenet)
    return <ResearchPage {...{ params, research, trouble, retry }} onTouchChart={onTouchChart} scrollUp={scrollSheetUp} />;
  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} />
      <FormScroll
        ref={scroll}
        onScroll={({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        scrollEnabled={canScroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.end}>
        <ResearchPage {...{ params, research, trouble, retry }} onTouchChart={setCanScroll} scrollUp={scrollUp} />
      </FormScroll>
      {research && <FundOrderButtons params={params} research={research} />}
    </RootView>
  );
}

const styles = StyleSheet.create({ end: { paddingBottom: Matrics.ms(16) } });

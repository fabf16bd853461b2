import { StyleSheet } from 'react-native';
import { useSelector } from '../../../core/store/hooks';
import { ADS_BANNER_HEIGHT, ADS_BANNER_POSITION, type AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { loginUser } from '../../../session/selectors';
import { Matrics } from '../../../theme';
import { AdsBanner } from '../ads/AdsBanner';
import { TopFive } from './TopFive';

type FooterBannerProps = { bannerData?: AdsBannerRecord | null; onPressMFC?: () => void };

/** Closes every page: the distributor's bottom banner, and what the knowledge centre recommends. */
export function FooterBanner({ bannerData, onPressMFC }: FooterBannerProps) {
  const readsKnowledgeCentre = useSelector(state => loginUser(state)?.IsCMSKCEnabled);
  return (
    <>
      {bannerData?.Position === ADS_BANNER_POSITION.BOTTOM && (
        <AdsBanner data={bannerData} contentHeight={ADS_BANNER_HEIGHT[bannerData.Size!]} containerStyle={styles.banner} onPressMFC={onPressMFC} />
      )}
      {readsKnowledgeCentre && <TopFive />}
    </>
  );
}

const styles = StyleSheet.create({ banner: { marginTop: Matrics.ms(10) } });

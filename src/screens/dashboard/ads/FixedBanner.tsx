import { StyleSheet } from 'react-native';
import { Fence } from '../../../core/navigation/Fence';
import { ADS_BANNER_HEIGHT } from '../../../core/utils/knowledgeCentre';
import { Matrics } from '../../../theme/metrics';
import { AdsBanner, type AdsBannerProps } from './AdsBanner';

type FixedBannerProps = Pick<AdsBannerProps, 'data' | 'isHeld' | 'onPressMFC'>;

/** A banner in its place among the dashboard's blocks, as high as the distributor wants it. */
export const FixedBanner = ({ data, ...rest }: FixedBannerProps) =>
  data && (
    <Fence isDecoration>
      <AdsBanner {...rest} data={data} contentHeight={ADS_BANNER_HEIGHT[data.Size!]} containerStyle={styles.banner} />
    </Fence>
  );

const styles = StyleSheet.create({ banner: { marginTop: Matrics.ms(10) } });

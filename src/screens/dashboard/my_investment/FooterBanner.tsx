/*
 * Puts up to two things below a page, each on its own condition, so it may also draw nothing. A
 * banner meant for another position is left out here.
 */
import { Fence } from '../../../core/navigation/Fence';
import { useSelector } from '../../../core/store/hooks';
import { ADS_BANNER_POSITION, type AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { loginUser } from '../../../session/selectors';
import { FixedBanner } from '../ads/FixedBanner';
import { TopFive } from './TopFive';

type FooterBannerProps = { bannerData?: AdsBannerRecord | null; onPressMFC?: () => void };

/** Closes every page: the distributor's bottom banner, and what the knowledge centre recommends. */
export function FooterBanner({ bannerData, onPressMFC }: FooterBannerProps) {
  // Picks the flag alone, so other changes in the store do not redraw the footer. With nobody
  // signed in it is undefined, and the recommendations stay away.
  const readsKnowledgeCentre = useSelector(state => loginUser(state)?.IsCMSKCEnabled);
  return (
    <>
      {bannerData?.Position === ADS_BANNER_POSITION.BOTTOM && <FixedBanner data={bannerData} onPressMFC={onPressMFC} />}
      {readsKnowledgeCentre && (
        <Fence isDecoration>
          <TopFive />
        </Fence>
      )}
    </>
  );
}

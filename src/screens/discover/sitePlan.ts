import type { RootState } from '../../core/store/RootState';
import { PLAN_BY_SITE_TYPES } from '../../core/utils/tables';
import { siteRecord } from '../../session/selectors';

/** The plans that the distributor sells, or "" for all of them. */
export const sitePlan = (state: RootState) => PLAN_BY_SITE_TYPES[siteRecord(state)?.SiteType ?? 0] ?? '';

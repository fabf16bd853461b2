/*
 * Picks the sector weights out of a fund's portfolio record and sorts them in descending order.
 */
import { i18Key } from '../../../../i18n';

/**
 * Also serves as the filter: sectorWeights drops a field that is not listed here, whatever its
 * value. With technology "12.5", energy 0 and financial services 30, the result is financial
 * services 30, then technology 12.5. The labels are still keys, so whoever shows them must
 * translate them.
 */
const NAMES: Partial<Record<string, string>> = {
  GSSBRPEquitySectorFinancialServicesLongRescaled: i18Key.FINANCIAL_SERVICE,
  GSSBRPEquitySectorTechnologyLongRescaled: i18Key.TECHNOLOGY,
  GSSBRPEquitySectorIndustrialsLongRescaled: i18Key.INDUSTRIALS,
  GSSBRPEquitySectorConsumerCyclicalLongRescaled: i18Key.CONSUMER_CYCLE,
  GSSBRPEquitySectorCommunicationServicesLongRescaled: i18Key.COMMUNICATION_SERVICE,
  GSSBRPEquitySectorUtilitiesLongRescaled: i18Key.UTILITIES,
  GSSBRPEquitySectorHealthcareLongRescaled: i18Key.HEALTH_CARE,
  GSSBRPEquitySectorBasicMaterialsLongRescaled: i18Key.BASIC_MATERIALS,
  GSSBRPEquitySectorEnergyLongRescaled: i18Key.SECTOR_ENEGERY,
  GSSBRPEquitySectorConsumerDefensiveLongRescaled: i18Key.CONSUMER_DEFENSIVE,
  GSSBRPEquitySectorRealEstateLongRescaled: i18Key.REAL_ESTATE,
};

/** The sectors that a fund is invested in, the largest first. `label` is the key of its name. */
export const sectorWeights = (portfolio: Record<string, unknown>) =>
  Object.entries(portfolio)
    .flatMap(([field, value]) => (NAMES[field] && Number(value) > 0 ? [{ label: NAMES[field], value: Number(value) }] : []))
    .sort((a, b) => b.value - a.value);

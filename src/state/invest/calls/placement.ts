import { ApiService } from '../../../core/api/ApiService';
import { stored } from '../../../core/store/callRows';

/**
 * The steps of an order: the set, its payment, its lines. The screen asks one after the other and reads each answer;
 * an answer that refuses the order is stored like any other.
 */
export const placement = {
  addOrderSet: stored('isOrderAdded', 'orderSetData', ApiService.addOrderSet),
  insertOrderPurchase: stored('isOrderPurchase', 'orderPurchaseData', ApiService.insertOrderPurchase),
  addInsertOrderList: stored('isInserOrderAdded', 'insertedOrder', ApiService.addInsertOrderList),
  addSystematicOrder: stored('isSystematicOrder', 'systeMaticOrders', ApiService.addSysmaticOrder),
  /** One line alone. Several at once share these fields: whoever places them waits for the outcome of each. */
  insertOrder: stored('isOrderInsert', 'insertOrderData', ApiService.insertOrder),

  orderListExecute: stored('isOrderExecute', 'orderExecuteData', ApiService.orderListExecute),
  /** Takes the order set's id alone. */
  placeOrderPurchase: stored('isPlaceOrder', 'placeOrderData', ApiService.placeOrderPurchase),
  checkOrderStatus: stored('isOrderStatus', 'orderStatusData', ApiService.checkOrderStatus),
  BSE2FactorAuth: stored('isBSEAuth', 'bseAuthData', ApiService.bse2FactorAuth),
  sendOrderReminder: stored('isOrderReminder', 'orderReminderData', ApiService.sendOrderReminder),
  updatePayment: stored('isPaymentUpdate', 'updatePaymentData', ApiService.updatePayment),
};

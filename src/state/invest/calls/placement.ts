import { ApiService } from '../../../core/api/ApiService';
import { change, stored } from '../../../core/store/callRows';

/**
 * The steps of an order: the set, its payment, its lines. The screen asks one after the other and reads each answer;
 * an answer that refuses the order is stored like any other.
 */
export const placement = {
  addOrderSet: change(stored('isOrderAdded', 'orderSetData', ApiService.addOrderSet)),
  insertOrderPurchase: change(stored('isOrderPurchase', 'orderPurchaseData', ApiService.insertOrderPurchase)),
  addInsertOrderList: change(stored('isInserOrderAdded', 'insertedOrder', ApiService.addInsertOrderList)),
  addSystematicOrder: change(stored('isSystematicOrder', 'systeMaticOrders', ApiService.addSysmaticOrder)),
  /** One line alone. Several at once share these fields: whoever places them waits for the outcome of each. */
  insertOrder: change(stored('isOrderInsert', 'insertOrderData', ApiService.insertOrder)),

  orderListExecute: change(stored('isOrderExecute', 'orderExecuteData', ApiService.orderListExecute)),
  /** Takes the order set's id alone. */
  placeOrderPurchase: change(stored('isPlaceOrder', 'placeOrderData', ApiService.placeOrderPurchase)),
  checkOrderStatus: stored('isOrderStatus', 'orderStatusData', ApiService.checkOrderStatus),
  BSE2FactorAuth: stored('isBSEAuth', 'bseAuthData', ApiService.bse2FactorAuth),
  sendOrderReminder: stored('isOrderReminder', 'orderReminderData', ApiService.sendOrderReminder),
  updatePayment: change(stored('isPaymentUpdate', 'updatePaymentData', ApiService.updatePayment)),
};

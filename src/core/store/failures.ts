/** What a call does offline, while the back end is under maintenance (HTTP 503 or 404), and on any other error. */
export const FAILURES = {
  alertOnly: { offline: ['tell'], maintenance: ['alert'], error: ['tell'] },
  alertThenTell: { offline: ['tell'], maintenance: ['alert', 'tell'], error: ['tell'] },
  tellThenAlert: { offline: ['tell'], maintenance: ['tell', 'alert'], error: ['tell'] },
  alertThenTellToastOffline: { offline: ['tell', 'toast'], maintenance: ['alert', 'tell'], error: ['tell'] },
  tellThenAlertToastOffline: { offline: ['tell', 'toast'], maintenance: ['tell', 'alert'], error: ['tell'] },
  tellThenAlertSilentOffline: { offline: [], maintenance: ['tell', 'alert'], error: ['tell'] },
  neverTell: { offline: ['toast'], maintenance: ['alert'], error: [] },
  neverAlert: { offline: ['tell'], maintenance: ['tell'], error: ['tell'] },
  tellMaintenance: { offline: ['tell'], maintenance: ['tellMaintenance'], error: ['tell'] },
  tellMaintenanceThenAlert: { offline: ['tell'], maintenance: ['tellMaintenance', 'alert'], error: ['tell'] },
} as const;
export type Failure = keyof (typeof FAILURES)['alertOnly'];

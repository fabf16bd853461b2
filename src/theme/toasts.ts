import { AccessibilityInfo } from 'react-native';

export type Toast = { type: 'success' | 'error'; message?: string; onHide?: () => void };

const VISIBLE_MS = { success: 2500, error: 5000 };
/** How long a toast takes to slide away. */
export const LEAVING_MS = 200;

type Shown = { toast?: Toast; here: boolean };

const nothing: Shown = { here: false };
let shown = nothing;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

const set = (next: Shown) => {
  shown = next;
  listeners.forEach(listener => listener());
};

const gone = () => {
  const { toast } = shown;
  set(nothing);
  toast?.onHide?.();
};

/** The one toast on the screen. A new one takes its place at once; each toast's `onHide` runs once, when it has gone. */
export const toasts = {
  current: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  show(toast: Toast) {
    const replaced = shown.toast;
    clearTimeout(timer);
    set({ toast, here: true });
    timer = setTimeout(toasts.hide, VISIBLE_MS[toast.type]);
    // In a browser its role says so; on phones nothing would.
    if (toast.message) AccessibilityInfo.announceForAccessibility(toast.message);
    replaced?.onHide?.();
  },
  hide() {
    if (!shown.here) return;
    clearTimeout(timer);
    set({ ...shown, here: false });
    timer = setTimeout(gone, LEAVING_MS);
  },
  /** The page itself says the same from now on. */
  drop(message: string) {
    if (!shown.here || shown.toast?.message !== message) return;
    clearTimeout(timer);
    gone();
  },
};

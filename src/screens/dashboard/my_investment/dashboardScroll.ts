import { useEffect } from 'react';

const listeners = new Set<() => void>();

/** For the dashboard's scroll view to call as it moves. */
export const dashboardScrolled = () => listeners.forEach(listener => listener());

export const useDashboardScroll = (listener: () => void) =>
  useEffect(() => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [listener]);

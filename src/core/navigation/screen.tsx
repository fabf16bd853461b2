import { useEffect, useState, type ComponentType } from 'react';
import { CONST } from '../../theme/constants';
import { Fence } from './Fence';
import { ScreenLoading } from './ScreenLoading';
import { ScreenTrouble } from './ScreenTrouble';

/**
 * A screen whose code loads when it is first opened, or when `preload` is called:
 *
 *     Login: screen(async () => (await import('./Login')).Login),
 */
export function screen(load: () => Promise<ComponentType<any>>) {
  let Loaded: ComponentType<any> | undefined;
  let loading: Promise<void> | undefined;
  const preload = () =>
    (loading ??= load().then(
      component => void (Loaded = component),
      error => {
        loading = undefined; // the next try asks again
        throw error;
      },
    ));

  function Screen(props: object) {
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>(Loaded ? 'ready' : 'loading');
    useEffect(() => {
      if (state !== 'loading') return;
      let shown = true;
      preload().then(
        () => shown && setState('ready'),
        () => shown && setState('failed'),
      );
      return () => void (shown = false);
    }, [state]);
    if (state === 'failed') return <ScreenTrouble text={CONST.INTERNET_CONNECTION_ERROR} retry={() => setState('loading')} />;
    if (!Loaded) return <ScreenLoading />;
    return (
      <Fence>
        <Loaded {...props} />
      </Fence>
    );
  }
  return Object.assign(Screen, { preload });
}

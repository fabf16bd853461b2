import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { CONST } from '../../theme/constants';
import { once } from '../utils/once';
import { Fence } from './Fence';
import { ScreenLoading } from './ScreenLoading';
import { ScreenTrouble } from './ScreenTrouble';

/**
 * A screen whose code loads when it is first opened, or when `preload` is called:
 *
 *     Login: screen(async () => (await import('./Login')).Login),
 *
 * `Props` are the page's own: from them the compiler knows what it must be opened with.
 */
export function screen<Props>(load: () => Promise<(props: Props) => any>) {
  let Loaded: ComponentType<any> | undefined;
  const preload = once(async () => void (Loaded = await load()));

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
  return Object.assign(Screen as (props: Props) => ReactNode, { preload });
}

/*
 * Hands the native `RefreshControl` to a `ScrollView`, so the platform draws the wheel and detects
 * the pull. Everything else, `ref` included, passes through in `rest`.
 */
import type { ComponentRef, Ref } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';
import { useLook } from '../useLook';

/**
 * `refreshControl` is left out because the component sets its own.
 */
export type RefreshScrollProps = Omit<ScrollViewProps, 'refreshControl'> & {
  refreshing: boolean;
  onRefresh: () => void;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
};

/** Scrolls, and is pulled down at its top to load anew. */
export function RefreshScroll({ refreshing, onRefresh, ...rest }: RefreshScrollProps) {
  const { accent } = useLook();
  const control = <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={accent} colors={[accent]} />;
  return <ScrollView {...rest} refreshControl={control} />;
}

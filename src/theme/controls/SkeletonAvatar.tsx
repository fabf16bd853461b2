/*
 * A round loading block: the radius is half of `size`, so 50 gives a circle of radius 25.
 */
import { SkeletonComponent, type SkeletonComponentProps } from './SkeletonComponent';

export type SkeletonAvatarProps = Omit<SkeletonComponentProps, 'width' | 'height' | 'borderRadius'> & { size?: number };

export const SkeletonAvatar = ({ size = 50, ...rest }: SkeletonAvatarProps) => (
  <SkeletonComponent {...rest} width={size} height={size} borderRadius={size / 2} />
);

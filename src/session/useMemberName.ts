import type { Id } from '../core/api/endpoint';
import { useFamily } from './useFamily';

/** How lists name a member of the client's family, whose id may come as a text. */
export const useMemberName = (id: Id | null | undefined) => useFamily().find(({ ID }) => String(ID) === String(id))?.label;

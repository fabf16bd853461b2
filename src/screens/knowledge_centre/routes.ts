import { screen } from '../../core/navigation/screen';

export const knowledgeCentreRoutes = {
  KnowledgeCenter: screen(async () => (await import('./KnowledgeCenter')).KnowledgeCenter),
  Blog: screen(async () => (await import('./item/KCBlog')).KCBlog),
  Reactions: screen(async () => (await import('./Reactions')).Reactions),
};

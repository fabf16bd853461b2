import { getStateNameByCategory } from '../../../core/utils/knowledgeCentre';
import { ContentList } from './ContentList';

/** All infographics, whatever category they stand in. */
export const KCInfographics = () => (
  <ContentList name={getStateNameByCategory('infographics')!} contentType="infographics" common={{ category: 'infographics' }} />
);

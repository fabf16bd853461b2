import { getStateNameByCategory } from '../../../core/utils/knowledgeCentre';
import { ContentList } from './ContentList';

/** All videos, whatever category they stand in. */
export const KCVideo = () => <ContentList name={getStateNameByCategory('video')!} contentType="video" common={{ category: 'video' }} />;

import { StyleSheet, View } from 'react-native';
import { EmptyList } from '../controls/EmptyList';
import { Loader } from '../controls/Loader';
import { SkeletonAvatar } from '../controls/SkeletonAvatar';
import { SkeletonCard } from '../controls/SkeletonCard';
import { SkeletonFlash } from '../controls/SkeletonFlash';
import { SkeletonRow } from '../controls/SkeletonRow';
import { Spinner } from '../controls/Spinner';
import { Matrics } from '../metrics';
import { Row } from './Row';
import { Section } from './Section';

/** What stands where there is nothing to show, or nothing yet. */
export const Waiting = () => (
  <>
    <Section name="Spinner, Loader">
      <Spinner />
      <View style={styles.loader}>
        <Loader visible />
      </View>
    </Section>
    <Section name="SkeletonFlash">
      <SkeletonFlash width="100%" />
      <SkeletonFlash width="60%" duration={500} />
    </Section>
    <Section name="SkeletonAvatar, SkeletonRow, SkeletonCard">
      <Row>
        <SkeletonAvatar />
        <SkeletonRow itemWidth={70} />
      </Row>
      <SkeletonCard width={280} />
    </Section>
    <Section name="EmptyList">
      <EmptyList />
    </Section>
  </>
);

const styles = StyleSheet.create({ loader: { height: Matrics.ms(120) } });

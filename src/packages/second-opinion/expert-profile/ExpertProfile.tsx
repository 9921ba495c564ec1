import { type ComponentRef, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, View } from 'react-native';

import { identifier, record } from '@/core/shape';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';

import { type IQuestionsAnsweredHandle, QuestionsAnswered } from '../questions/QuestionsAnswered';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import type { DoctorProfile } from '../shell/data/expertShapes';
import { FailureView } from '../shell/FailureView';
import { generateStyles } from './ExpertProfile.styles';
import { ProfileAllDetails } from './ProfileAllDetails';
import { ProfileFooter, ProfileHeader, ProfileTabs } from './ProfileBars';
import { ProfileIntroduction } from './ProfileIntroduction';
import { useExpertProfile } from './useExpertProfile';

export const profileParams = record({ doctorId: identifier });

/** Beyond this offset the photo and the name are out of sight. */
const INTRODUCTION_HEIGHT = 450;
/** The tab bar's place among the scroll view's children. */
const STICKY = [1];

/** Less than a screenful is left. */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y < 2 * layoutMeasurement.height;

function Profile({ profile }: { profile: DoctorProfile }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { id, tabs = [], reviewDetails } = profile;
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const answers = useRef<IQuestionsAnsweredHandle>(null);
  const [showHeaderDetails, setShowHeaderDetails] = useState(false);
  const [selectedTab, setSelectedTab] = useState(tabs.find(({ selected }) => selected)?.key);

  function onScroll(scroll: NativeScrollEvent): void {
    setShowHeaderDetails(scroll.contentOffset.y > INTRODUCTION_HEIGHT);
    if (selectedTab === 'answered' && isNearEnd(scroll)) answers.current?.loadMore();
  }

  function handleReviewClick(): void {
    if (reviewDetails?.value?.length) scrollRef.current?.scrollToEnd({ animated: true });
  }

  return (
    <>
      <ProfileHeader details={showHeaderDetails ? profile : undefined} />
      <ScrollView
        ref={scrollRef}
        testID="expertProfile"
        stickyHeaderIndices={STICKY}
        scrollEventThrottle={16}
        contentContainerStyle={styles.body}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      >
        <ProfileIntroduction profile={profile} onReviewsPress={handleReviewClick} />
        {/* A phone moves the style of a sticky child to a wrapper of its own. */}
        <View>
          <ProfileTabs tabs={tabs} selectedKey={selectedTab} onSelect={setSelectedTab} />
        </View>
        <View style={selectedTab !== 'all' && styles.hidden}>
          <ProfileAllDetails doctor={profile} />
        </View>
        <View style={selectedTab !== 'answered' && styles.hidden}>
          <QuestionsAnswered ref={answers} doctorId={id} />
        </View>
      </ScrollView>
      <ProfileFooter profile={profile} />
    </>
  );
}

function ExpertProfile({ route }: IScreenProps) {
  const { profile, hasFailed, retry } = useExpertProfile(profileParams(route.params)?.doctorId);
  if (profile) return <Profile key={profile.id} profile={profile} />;
  if (hasFailed) return <FailureView hasBackButton onRetry={retry} />;
  return <ProfileHeader />;
}

export const ExpertProfileScreen = (props: IScreenProps) => (
  <AppLayoutLocal hideHeader>
    <ExpertProfile {...props} />
  </AppLayoutLocal>
);

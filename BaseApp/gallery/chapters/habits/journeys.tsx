/*
 * Shows the widgets that lead a user through a health journey: step and goal progress, staged
 * plans, banners, test entry cards, photo tiles and a picture preview. Most sit in a full-width
 * page wrapper with the theme's background. Samples often repeat a widget with different data, so
 * its full, sparse and edge cases appear together. Only the preview keeps state; elsewhere a
 * press, where it is handled, shows a toast.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { animationUrl, imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import IASingleImageUpload from '@/lumo/src/components/common/IASingleImageUpload';
import ImageCarousel from '@/lumo/src/components/common/ImageCarousel';
import ImageComponent from '@/lumo/src/components/common/ImageComponent';
import ImagePreviewBox from '@/lumo/src/components/common/ImagePreviewBox';
import { useTheme } from '@/lumo/src/theme';
import { StreakIndicatorContainer } from '@/screens/home/feed/StreakIndicator';
import { ProgressBar } from '@/shared/habits/ProgressBar';
import { DiagnosisEntrypoint } from '@/shared/home/DiagnosisEntrypoint';
import { GoalProgressBarContainer } from '@/shared/home/GoalProgressBar';
import { HealthJourney } from '@/shared/home/HealthJourney';
import { MediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA';
import { StepProgressIndicator } from '@/shared/home/StepProgressIndicator';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * Rewrites the logo's address, so icon('gift') points to icons/gift next to the logo, with the
 * logo's own extension. An icon must exist in that format to load.
 */
const icon = (name: string) => imageUrl('logo').replace('logo', `icons/${name}`);
const SERUM = productImage('nutrition/hair-growth-serum');
const SHAMPOO = productImage('nutrition/onion-shampoo');
/**
 * Makes the handler ahead of time: the text is fixed when the sample renders, and the toast waits
 * for the press.
 */
const say = (what: string) => () => toast('success', what);

/** Widgets are as wide as the window. */
function Page({ children }: { children: ReactNode }) {
  // The side margin undoes page padding of SIZE[4], so the wrapper is as wide as the window only
  // while the gallery pads by that same step.
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View style={{ marginHorizontal: -SIZE[4], paddingVertical: SIZE[1], backgroundColor: COLOR.BACKGROUND[200] }}>
      {children}
    </View>
  );
}

/**
 * Carries no status. Steps adds it to a copy of each entry, so the three indicators can share this
 * array without changing it.
 */
const STEPS = ['Test', 'Doctor', 'Your plan', 'Results'].map((label) => ({
  label,
  checkedIcon: icon('arrived'),
  lottieIcon: animationUrl('arrived'),
}));

/**
 * The values are the active positions, and 4 lies one past the last index on purpose: no step
 * equals it, so all four count as completed. Only the indicator with 2 shows its button.
 */
const Steps = () => (
  <Page>
    {[0, 2, 4].map((active) => (
      <StepProgressIndicator
        key={active}
        steps={STEPS.map((step, index) => {
          const status = index < active ? 'completed' : 'inactive';
          // The match with the active step is tested last and overrides the status above. With
          // active at 2, steps 0 and 1 are completed, 2 is active and 3 is inactive.
          return { ...step, status: index === active ? 'active' : status };
        })}
        config={{ showCta: active === 2, backgroundColor: '#EEF4FB' }}
        cta={{ label: 'See your plan' }}
        actions={{ handleCTAClicked: say('Plan') }}
      />
    ))}
  </Page>
);

/**
 * 130 lies above the full bar, to show how the widget treats a value out of range. Each percentage
 * is also the React key, so the list can't hold the same number twice. The Water bar adds a
 * fraction, its own unit and a colour, and the second streak has no count or subtitle.
 */
const Progress = () => (
  <Page>
    {[0, 40, 130].map((completePercentage) => (
      <GoalProgressBarContainer key={completePercentage} data={{ title: 'Daily tasks', completePercentage }} />
    ))}
    <GoalProgressBarContainer
      data={{ title: 'Water', completePercentage: 62.5, unit: '', progressBarConfig: { completeColor: '#4A90DA' } }}
    />
    <StreakIndicatorContainer
      data={{ streakCount: '12', title: 'Days in a row', subtitle: 'Two more, and you earn 50 points' }}
    />
    <StreakIndicatorContainer data={{ title: 'A fresh start' }} />
    <ProgressBar
      progress="Water this <b>week</b>"
      progressValue="9.5 of 14 litres"
      progressImage={icon('arrived')}
      config={{ taskProgressStyle: { marginHorizontal: 16 } }}
    />
  </Page>
);

/**
 * The stages carry less and less: the first has daily and weekly steps and a button, the second is
 * marked as current but has no steps, and the third has just a name and an icon. Together they
 * cover the optional fields.
 */
const STAGES = [
  {
    name: 'Month 1',
    stepTitle: 'Calm the scalp',
    stepText: 'Less itching, less hair on the pillow',
    icon: icon('test'),
    eachStage: [
      { title: 'Every day', steps: ['Serum on a <b>dry scalp</b>, at night', 'Two litres of water'] },
      { title: 'Every week', steps: ['Wash twice, with lukewarm water', 'Massage oil in for five minutes'] },
    ],
    cta: { label: 'Ask your doctor', action: 'APP_NAV' },
  },
  { name: 'Month 2 and 3', stepTitle: 'Wake the roots', icon: icon('tips'), isCurrent: true },
  { name: 'Month 4 to 6', icon: icon('gift') },
];

/**
 * The second journey gets the first stage alone, without title, icon or onAction. The stage marked
 * isCurrent is cut off by the slice, so this also shows a plan with no current stage. The fallback
 * on label keeps the toast's argument a string.
 */
const Journeys = () => (
  <Page>
    <HealthJourney
      title="Your road to thicker hair"
      selectedStageText="You are here"
      stepsIcon={icon('arrived')}
      planStages={STAGES}
      onAction={({ label }) => toast('success', label ?? '')}
    />
    <HealthJourney planStages={STAGES.slice(0, 1)} />
  </Page>
);

/**
 * The film's address is made by replacing the logo's whole path, folder and extension included. If
 * that path changes, replace finds no match and returns the logo's address unchanged, and the
 * video would be pointed at a picture. The three banner items use a picture, a film and an
 * animation in turn.
 */
const Banners = () => (
  <Page>
    <MediaBannerWithCTA
      aspectRatio={1.1}
      isLazy
      data={[
        { id: 'picture', uri: SERUM, cta: { ctaLabel: 'Try it for ₹549' } },
        { id: 'film', videoUri: imageUrl('logo').replace('/images/logo.svg', '/videos/hair-serum.mp4') },
        { id: 'gift', lottieUri: animationUrl('arrived'), cta: { ctaLabel: 'Claim your gift' }, textColor: '#22548A' },
      ]}
    />
    <ImageCarousel
      data={{
        autoPlay: true,
        bgColor: '#22548A',
        images: [
          { url: SERUM, altText: 'Serum' },
          { url: SHAMPOO, altText: 'Shampoo' },
        ],
      }}
      actions={{ onCarouselCardClick: say('Picture') }}
    />
  </Page>
);

/**
 * The second card has a title and nothing else, neither button nor actions, to show what is left
 * when the optional fields are absent.
 */
const Entrypoints = () => (
  <>
    <DiagnosisEntrypoint
      state={{
        cardTitle: 'What does your hair need?',
        cardSubtitle: 'Ten questions, read by a doctor. Free.',
        cardBannerImageUrl: imageUrl('doctor'),
        cardBorderColor: '#22548A',
        cta: { ctaLabel: 'Start the test' },
      }}
      actions={{ cardCtaClicked: say('Test') }}
    />
    <DiagnosisEntrypoint state={{ cardTitle: 'Only a title' }} />
  </>
);

/**
 * Each side's name is the key, the tile's data and part of both toasts, so a message tells which
 * of the two tiles sent it.
 */
const Tiles = () => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    {['left', 'right'].map((data) => (
      <IASingleImageUpload
        key={data}
        state={{ data }}
        actions={{ onImagesSubmit: say(`Photo on the ${data}`), onImageCancelled: say(`None on the ${data}`) }}
      />
    ))}
  </View>
);

function Preview() {
  // The state holds both the picture and whether the modal is open: undefined is closed, and any
  // string opens it, whatever it holds. Keep the comparison with undefined, since a truthiness
  // test could shut out the missing picture. setModalVisible ignores its argument, so any call
  // from the modal closes it.
  const [file, setFile] = useState<string>();
  return (
    <Row>
      <ImageComponent url={SERUM} />
      <Button size="md" onPress={() => setFile(SERUM)}>
        Show it large
      </Button>
      <Button size="md" onPress={() => setFile('')}>
        Show a missing one
      </Button>
      <ImagePreviewBox
        modalVisible={file !== undefined}
        setModalVisible={() => setFile(undefined)}
        heading="Your first photo"
        file={file}
      />
    </Row>
  );
}

export const journeys: IChapter = {
  title: 'Journeys',
  samples: [
    { title: 'StepProgressIndicator', Component: Steps },
    { title: 'GoalProgressBar, StreakIndicator, ProgressBar', Component: Progress },
    { title: 'HealthJourney', Component: Journeys },
    { title: 'DiagnosisEntrypoint', Component: Entrypoints },
    { title: 'MediaBannerWithCTA, ImageCarousel', Component: Banners },
    { title: 'IASingleImageUpload', Component: Tiles },
    { title: 'ImageComponent, ImagePreviewBox', Component: Preview },
  ],
};

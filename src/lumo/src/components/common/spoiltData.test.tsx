import { faultsWhenSpoilt } from '@testing/spoil';
import type { ReactElement } from 'react';

import Accordion from './Accordion';
import BlogCard from './BlogCard';
import { CardCarousel } from './CardCarousel';
import CheckBoxList from './CheckBoxList';
import DashedChip from './DashedChip';
import GenericCTAGrid from './GenericCTAGrid';
import ImageBanner from './ImageBanner';
import { InfoCardList } from './InfoCardList';
import { InfoCardWithButton } from './InfoCardWithButton';
import Section from './Section';
import { StringComponent } from './StringComponentV2';

const picture = 'https://images.example.com/a.png';
const text = { text: 'Text', variant: 'tag-bold', color: '#000000' };
const box = { marginTop: 1, borderRadius: 1, borderColor: '#000000', backgroundColor: '#FFFFFF' };

const VIEWS: Record<string, ReactElement<object>> = {
  Accordion: (
    <Accordion
      items={[{ title: 'Title', text: 'Text', titleColor: '#000000', maxLinesOfTitle: 1 }]}
      defaultOpen="0"
      pageType="product"
    />
  ),
  'Accordion of a report': <Accordion items={[{ contents: ['Text'] }]} defaultOpen="0" hasReportPageProp />,
  BlogCard: <BlogCard id={1} image={picture} title="Title" thumbnailTextContent="Text" tag="Tag" />,
  CardCarousel: (
    <CardCarousel
      title="Title"
      description="Text"
      image={picture}
      bgColor="#FFFFFF"
      ctaButtonText="Book"
      ctaBgColor="#000000"
      isDisabled={false}
    />
  ),
  CheckBoxList: <CheckBoxList data={[{ id: 1 }]} values={[{ id: 1 }]} CheckBoxItemRender={() => null} />,
  DashedChip: <DashedChip label="Text" leadingImage={picture} config={{ width: 1, height: '1px' }} />,
  GenericCTAGrid: <GenericCTAGrid ctaCardData={[{ state: { ctaText: 'Text', ctaImageUrl: picture } }]} />,
  ImageBanner: <ImageBanner bannerData={[{ image: picture, subtext: 'Text' }]} />,
  InfoCardList: (
    <InfoCardList data={[{ id: 'a', image: picture, title: text, subTitle: text }]} stylesConfig={{ container: box }} />
  ),
  InfoCardWithButton: (
    <InfoCardWithButton
      image={picture}
      title={text}
      button={{ ...text, isEnabled: true, successText: 'Done', firstAction: {} }}
      dynamicState={{ isEndPointCalled: false }}
      stylesConfig={{ container: box }}
      useActionsHook={() => ({ state: {}, actions: { handleOnClick: () => {} } })}
    />
  ),
  Section: (
    <Section
      title="Title"
      subtext="Text"
      trailingLabel="1"
      ctaButtonText="All"
      leadingImage={picture}
      willGreetingApply
      config={{ topMargin: 1, topPadding: '1px', maxLinesOfTitle: 1, backgroundColor: '#000000' }}
      dynamicState={{ category: 'hair', greetingMessage: 'Hello' }}
    />
  ),
  StringComponent: <StringComponent text="Text" image={picture} stylesConfig={{ container: box, text: box }} />,
};

test.each(Object.entries(VIEWS))('%s shows whatever a page sends', async (_, view) => {
  expect(await faultsWhenSpoilt(view)).toEqual([]);
});

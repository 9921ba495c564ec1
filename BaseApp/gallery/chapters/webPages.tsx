import { View } from 'react-native';

import { ORIGINS } from '@/config/origins';
import BackIcon from '@/lumo/src/components/common/BackIcon';
import ConsultAppShell from '@/lumo/src/components/common/ConsultAppShell';
import { useTheme } from '@/lumo/src/theme';
import { InlineWebview } from '@/screens/account/web-page/InlineWebview';
import { WebComponent } from '@/screens/account/web-page/WebComponent';

import type { IChapter } from '../types';

const Inline = () => <InlineWebview params={{ url: `${ORIGINS.site}/privacy-policy` }} config={{ aspectRatio: 0.6 }} />;

const Embedded = () => <WebComponent params={{ height: 220 }} />;

function Skeleton() {
  return (
    <View style={{ height: useTheme().DLS.SIZE[67] }}>
      <ConsultAppShell />
    </View>
  );
}

export const webPages: IChapter = {
  title: 'Web pages',
  samples: [
    { title: 'InlineWebview', Component: Inline },
    { title: 'WebComponent', Component: Embedded },
    { title: 'BackIcon', Component: BackIcon },
    { title: 'ConsultAppShell', Component: Skeleton },
  ],
};

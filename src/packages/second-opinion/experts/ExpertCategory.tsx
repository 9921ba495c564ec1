import { useEffect } from 'react';

import Typography from '@/lumo/src/components/common/Typography';
import type { IScreenProps } from '@/navigation/routeTable';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { BackBar } from '../shell/BackBar';
import { useActions } from '../shell/useActions';
import { ExpertList } from './ExpertList';
import { expertsParams, useExperts } from './useExperts';

function ExpertCategory({ route }: IScreenProps) {
  const category = expertsParams(route.params)?.category;
  const { genericCtaHandler } = useActions();
  const { categoryData, ...experts } = useExperts({ category });
  useEffect(() => trackEvent(SO_EVENT_NAMES.DOCTORS_VIEWED, { category }), [category]);
  return (
    <>
      <BackBar onBack={() => genericCtaHandler({ action: 'GO_BACK', actionData: {} })}>
        {!!categoryData?.header && (
          <Typography role="heading" variant="body-base-bold" numberOfLines={1} style={{ flexShrink: 1 }}>
            {categoryData.header}
          </Typography>
        )}
      </BackBar>
      <ExpertList {...experts} />
    </>
  );
}

export const ExpertCategoryScreen = (props: IScreenProps) => (
  <AppLayoutLocal hideHeader>
    <ExpertCategory {...props} />
  </AppLayoutLocal>
);

import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useIsChanging } from '@/session/changes';
import { useSavedCardsConfig } from '@/shared/payments/cards';
import { useSavedCards, useSavedCardsStore } from '@/stores/checkout';

import { CardRow } from './CardRow';
import { DeletePayMethodModal } from './DeletePayMethodModal';
import { generateStyles } from './SavedPaymentMethods.styles';
import { savedCardsPage } from './shape';

/** Asks the gateway at each visit, and reports the cards whenever their number has changed. */
function useCardsOfVisit(entryPoint: string, areShown: boolean) {
  const [{ cards, savedCardsLoading, shouldFetchSavedCards }, actions] = useSavedCards({ entryPoint });
  const isFromGateway = useSavedCardsStore((store) => store.isFromGateway);
  const [isAnswered, setIsAnswered] = useState(false);
  const isLoadingFirst = shouldFetchSavedCards && !isAnswered;
  const count = cards?.length ?? 0;

  const fetchCards = useEffectEvent(() => actions.fetchSavedCards());
  useEffect(() => {
    if (shouldFetchSavedCards) void fetchCards().then(() => setIsAnswered(true));
  }, [shouldFetchSavedCards]);

  const report = useEffectEvent(actions.viewedSavedCards);
  useEffect(() => {
    if (areShown && !isLoadingFirst && count > 0) report();
  }, [areShown, isLoadingFirst, count]);

  return {
    retry: () => void actions.fetchSavedCards(),
    deleteSavedCard: actions.deleteSavedCard,
    cards: cards ?? [],
    isLoading: savedCardsLoading || isLoadingFirst,
    hasFailed: shouldFetchSavedCards && !isFromGateway && count === 0,
  };
}

function SavedCards() {
  const styles = useThemedStyleSheet(generateStyles);
  const settings = useSavedCardsConfig();
  const { provider, showSavedCards = false } = settings;
  const { savedCardsConfigHydration, paymentMethodsPage: page, deleteModalData } = savedCardsPage(settings)!;
  const { cards, isLoading, hasFailed, retry, deleteSavedCard } = useCardsOfVisit(
    page.entryPoint,
    showSavedCards && !savedCardsConfigHydration,
  );
  const [tokenToDelete, setTokenToDelete] = useState('');
  const isOneBeingDeleted = useIsChanging('cards');

  function onDelete(): void {
    if (tokenToDelete) void deleteSavedCard(tokenToDelete);
    setTokenToDelete('');
  }

  if (isLoading || isOneBeingDeleted || savedCardsConfigHydration) return <Loading isLoading mayLeave />;
  if (!showSavedCards) return null;
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  if (cards.length === 0) {
    return (
      <View style={styles.empty}>
        <OptimizedImage
          source={{ uri: page.noCardImage }}
          viewWidth="SMALL"
          resizeMode="contain"
          style={styles.emptyPicture}
        />
        <Typography variant="subheading-light" style={styles.centred}>
          {page.NoCardsText}
        </Typography>
      </View>
    );
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.cards}>
        <Typography role="heading" variant="subheading-bold">
          {page.sectionName}
        </Typography>
        {cards.map((card, place) => (
          <CardRow
            key={`${card.card_token}${place}`}
            card={card}
            brand={{ image: page.backupCardImage, ...provider?.[card.card_brand ?? ''] }}
            deleteText={page.deleteText}
            onDelete={() => setTokenToDelete(card.card_token)}
          />
        ))}
      </ScrollView>
      <DeletePayMethodModal
        state={{ ...deleteModalData, isVisible: tokenToDelete !== '' }}
        actions={{ onDelete, onCancel: () => setTokenToDelete('') }}
      />
    </>
  );
}

/** The cards that the payment gateway keeps for the customer. */
export function SavedPaymentMethods() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.page}>
      <SavedCards />
    </View>
  );
}

import { useEffect } from 'react';
import { create } from 'zustand';

import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { watchCustomer } from '@/session/customer';

import { type IdMap, takeBack } from './idMapsAside';

type Id = string | number;

const { LIKED_COMMENTS, BOOKMARKED_QUESTIONS, LIKED_QUESTIONS } = LOCAL_STORAGE_KEYS;

const toggled = (map: IdMap, id: Id): IdMap => ({ ...map, [id]: !map[id] });

export const useLikedCommentsStore = create<{
  likedComments: IdMap;
  updatedLikedComments: (id: Id) => void;
  setLikedComments: (map: IdMap) => void;
}>((set, get) => ({
  likedComments: {},
  updatedLikedComments: (id) => set({ likedComments: toggled(get().likedComments, id) }),
  setLikedComments: (likedComments) => set({ likedComments }),
}));

export const useBookmarkedQuestionsStore = create<{
  bookmarkedQuestions: IdMap;
  updatedBookmarkedQuestions: (id: Id) => void;
  setBookmarkedQuestions: (map: IdMap) => void;
}>((set, get) => ({
  bookmarkedQuestions: {},
  updatedBookmarkedQuestions: (id) => set({ bookmarkedQuestions: toggled(get().bookmarkedQuestions, id) }),
  setBookmarkedQuestions: (bookmarkedQuestions) => set({ bookmarkedQuestions }),
}));

/** Holds the liked answers too: both take their ids from one series. */
export const useLikedQuestionsStore = create<{
  likedQuestions: IdMap;
  updatedLikedQuestions: (id: Id) => void;
  setLikedQuestions: (map: IdMap) => void;
}>((set, get) => ({
  likedQuestions: {},
  updatedLikedQuestions: (id) => set({ likedQuestions: toggled(get().likedQuestions, id) }),
  setLikedQuestions: (likedQuestions) => set({ likedQuestions }),
}));

/** Whose the maps are: the customer's id, or none for a guest. Undefined until they have been loaded. */
const useOwner = create<{ id?: string }>(() => ({}));

export function handleLikeAComment(id: Id): void {
  useLikedCommentsStore.getState().updatedLikedComments(id);
  void ProtectedStorageAsync.setItem(LIKED_COMMENTS, useLikedCommentsStore.getState().likedComments);
}

function handleBookmarkAQuestion(id: Id): void {
  useBookmarkedQuestionsStore.getState().updatedBookmarkedQuestions(id);
  void ProtectedStorageAsync.setItem(BOOKMARKED_QUESTIONS, useBookmarkedQuestionsStore.getState().bookmarkedQuestions);
}

export function handleLikeAQuestion(id: Id): void {
  useLikedQuestionsStore.getState().updatedLikedQuestions(id);
  void ProtectedStorageAsync.setItem(LIKED_QUESTIONS, useLikedQuestionsStore.getState().likedQuestions);
}

export const useLikedComments = () => ({ handleLikeAComment });
export const useBookmarkedQuestions = () => ({ handleBookmarkAQuestion });
export const useLikedQuestions = () => ({ handleLikeAQuestion });

function setIdMaps(comments: IdMap = {}, bookmarks: IdMap = {}, questions: IdMap = {}): void {
  useLikedCommentsStore.getState().setLikedComments(comments);
  useBookmarkedQuestionsStore.getState().setBookmarkedQuestions(bookmarks);
  useLikedQuestionsStore.getState().setLikedQuestions(questions);
}

/** A customer has left. The guest after them begins with none. */
export function emptyIdMaps(): void {
  setIdMaps();
  if (useOwner.getState().id !== undefined) useOwner.setState({ id: '' });
}

async function loadIdMaps(customerId: string): Promise<void> {
  const isStillTheirs = watchCustomer();
  const keys = [LIKED_COMMENTS, BOOKMARKED_QUESTIONS, LIKED_QUESTIONS];
  const maps = await Promise.all(keys.map((key) => takeBack(key, customerId)));
  // Several screens of the package may have asked at once, and a toggle may follow the first answer.
  if (!isStillTheirs() || useOwner.getState().id === customerId) return;
  setIdMaps(...maps);
  useOwner.setState({ id: customerId });
}

/** Loads the three maps of a customer, and tells whether any are there. A toggle before that would store over them. */
export function useIdMapsBoot(customerId: string): boolean {
  const owner = useOwner(({ id }) => id);
  useEffect(() => {
    if (owner !== customerId) void loadIdMaps(customerId);
  }, [owner, customerId]);
  return owner !== undefined;
}

import { useEffect } from 'react';
import { create } from 'zustand';

import { flag, table } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { watchCustomer } from '@/session/customer';

type Id = string | number;

/** Flags by id. An id that is missing is off. */
export type IdMap = Readonly<Record<string, boolean>>;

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

/** Kept for each customer apart, so that they find their own again after a log-out, and nobody else's. */
const keyFor = (customerId: string | undefined, key: string) => (customerId ? `${key}:${customerId}` : key);

const store = (key: string, map: IdMap) => void ProtectedStorageAsync.setItem(keyFor(useOwner.getState().id, key), map);

export function handleLikeAComment(id: Id): void {
  useLikedCommentsStore.getState().updatedLikedComments(id);
  store(LIKED_COMMENTS, useLikedCommentsStore.getState().likedComments);
}

function handleBookmarkAQuestion(id: Id): void {
  useBookmarkedQuestionsStore.getState().updatedBookmarkedQuestions(id);
  store(BOOKMARKED_QUESTIONS, useBookmarkedQuestionsStore.getState().bookmarkedQuestions);
}

export function handleLikeAQuestion(id: Id): void {
  useLikedQuestionsStore.getState().updatedLikedQuestions(id);
  store(LIKED_QUESTIONS, useLikedQuestionsStore.getState().likedQuestions);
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

const idMap = table(flag);
const readIdMap = async (key: string) => idMap(await readStoredRecord(key)) ?? {};

/** What a guest has marked goes with them into their account. */
async function loadIdMap(key: string, customerId: string): Promise<IdMap> {
  const ofGuest = await readIdMap(key);
  if (!customerId) return ofGuest;
  const marked = Object.fromEntries(Object.entries(ofGuest).filter(([, isOn]) => isOn));
  const map = { ...(await readIdMap(keyFor(customerId, key))), ...marked };
  await ProtectedStorageAsync.setItem(keyFor(customerId, key), map);
  await ProtectedStorageAsync.removeItem(key);
  return map;
}

async function loadIdMaps(customerId: string): Promise<void> {
  const isStillTheirs = watchCustomer();
  const keys = [LIKED_COMMENTS, BOOKMARKED_QUESTIONS, LIKED_QUESTIONS];
  const maps = await Promise.all(keys.map((key) => loadIdMap(key, customerId)));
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

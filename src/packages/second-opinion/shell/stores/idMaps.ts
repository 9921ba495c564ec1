import { useEffect } from 'react';
import { create } from 'zustand';

import { flag, table } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';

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

function handleLikeAComment(id: Id): void {
  useLikedCommentsStore.getState().updatedLikedComments(id);
  void ProtectedStorageAsync.setItem(LIKED_COMMENTS, useLikedCommentsStore.getState().likedComments);
}

function handleBookmarkAQuestion(id: Id): void {
  useBookmarkedQuestionsStore.getState().updatedBookmarkedQuestions(id);
  void ProtectedStorageAsync.setItem(BOOKMARKED_QUESTIONS, useBookmarkedQuestionsStore.getState().bookmarkedQuestions);
}

function handleLikeAQuestion(id: Id): void {
  useLikedQuestionsStore.getState().updatedLikedQuestions(id);
  void ProtectedStorageAsync.setItem(LIKED_QUESTIONS, useLikedQuestionsStore.getState().likedQuestions);
}

export const useLikedComments = () => ({ handleLikeAComment });
export const useBookmarkedQuestions = () => ({ handleBookmarkAQuestion });
export const useLikedQuestions = () => ({ handleLikeAQuestion });

export function setIdMaps(comments: IdMap = {}, bookmarks: IdMap = {}, questions: IdMap = {}): void {
  useLikedCommentsStore.getState().setLikedComments(comments);
  useBookmarkedQuestionsStore.getState().setBookmarkedQuestions(bookmarks);
  useLikedQuestionsStore.getState().setLikedQuestions(questions);
}

const useAreLoaded = create(() => false);
const idMap = table(flag);
const readIdMap = async (key: string) => idMap(await readStoredRecord(key));

async function loadIdMaps(): Promise<void> {
  const maps = await Promise.all([
    readIdMap(LIKED_COMMENTS),
    readIdMap(BOOKMARKED_QUESTIONS),
    readIdMap(LIKED_QUESTIONS),
  ]);
  if (useAreLoaded.getState()) return;
  setIdMaps(...maps);
  useAreLoaded.setState(true, true);
}

/** Loads the three maps, once a run, and tells whether they are there. A toggle before that would store over them. */
export function useIdMapsBoot(): boolean {
  const areLoaded = useAreLoaded();
  useEffect(() => {
    if (!areLoaded) void loadIdMaps();
  }, [areLoaded]);
  return areLoaded;
}

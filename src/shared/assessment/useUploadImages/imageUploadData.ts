import { address, flag, identifier, list, record, type Shaped, text } from '@/core/shape';

const tab = record({
  id: identifier,
  title: text,
  data: list(record({ id: identifier, title: text, image: address })),
  isSelected: flag,
});
export type IWhatToUploadTab = Shaped<typeof tab>;

const whatToUpload = record({ title: text, tabsData: list(tab) });
export type IWhatToUpload = Shaped<typeof whatToUpload>;

/** The texts and pictures of the views that take photos. */
export const imageUploadData = record({
  uploadImagesScreenData: record({
    shareImagesTitle: text,
    uploadImagesTitle: text,
    needHelpText: text,
    whatToUploadText: text,
    uploadPhotosText: text,
    suggestionText: text,
    uploadOneImageText: text,
    uploadTwoImagesText: text,
    checkedUploadedAssetUrl: address,
    confidentialText: text,
    submitCtaLabel: text,
    cancelCtaLabel: text,
    upArrowAssetUrl: address,
    whatToUploadBottomSheetText: text,
  }),
  uploadImagesSuccessScreenData: record({
    checkMarkAssetUrl: address,
    successText: text,
    imageSentText: text,
    continueCtaLabel: text,
  }),
  whatToUploadBottomSheetData: whatToUpload,
});
export type IImageUploadData = Shaped<typeof imageUploadData>;

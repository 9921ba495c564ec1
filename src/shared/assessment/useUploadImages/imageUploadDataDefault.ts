import { iconUrl, imageUrl } from '@/config/origins';

import type { IImageUploadData } from './imageUploadData';

const SELFIE = 'Click a selfie in which your full affected area is visible';
const CLOSE_UP = 'Click a zoomed in picture of the affected area';

const tab = (id: number, title: string, ...items: [title: string, image: string][]) => ({
  id,
  title,
  data: items.map(([itemTitle, image], place) => ({ id: place + 1, title: itemTitle, image })),
  isSelected: false,
});

/** A complete record. The views show what the back end sends, and don't fall back to it. */
export const imageUploadDataDefault = {
  uploadImagesScreenData: {
    shareImagesTitle: 'Share Images with your Doctor',
    uploadImagesTitle: 'Upload Images',
    needHelpText: 'Need help? Check ',
    whatToUploadText: "'What to Upload'",
    uploadPhotosText: 'Please upload the photos to help our Doctors understand your condition better',
    suggestionText: 'You can upload 2 images at a time',
    uploadOneImageText: 'You have uploaded 1 image',
    uploadTwoImagesText: 'You have uploaded 2 images',
    checkedUploadedAssetUrl: iconUrl('arrived'),
    confidentialText: 'Your images are kept confidential',
    submitCtaLabel: 'Submit',
    cancelCtaLabel: 'Cancel',
    upArrowAssetUrl: imageUrl('up-arrow'),
    whatToUploadBottomSheetText: 'What to upload ?',
  },
  uploadImagesSuccessScreenData: {
    checkMarkAssetUrl: iconUrl('arrived'),
    successText: 'Success!',
    imageSentText: 'Your Images have been sent to your doctor, to review them to give you the best possible solutions.',
    continueCtaLabel: 'Continue',
  },
  whatToUploadBottomSheetData: {
    title: 'What to upload ?',
    tabsData: [
      tab(
        1,
        'Hair',
        ['Take a pic of your Crown', imageUrl('example-crown')],
        ['Take a pic of your Hair Line', imageUrl('example-hair-line')],
      ),
      tab(2, 'Skin', [SELFIE, imageUrl('example-face')], [CLOSE_UP, imageUrl('example-acne')]),
      tab(3, 'Beard', [SELFIE, imageUrl('example-beard')], [CLOSE_UP, imageUrl('example-chin')]),
    ],
  },
} satisfies IImageUploadData;

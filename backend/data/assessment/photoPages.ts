/*
 * Supplies the texts and example pictures for sending photos to a doctor: the upload page, the
 * success page and the sheet on what to upload. Only the sheet depends on the brand, which sees
 * examples for its own categories, and for hair in any case.
 */
import type { Sent } from '@/core/shape';
import type { imageUploadData } from '@/shared/assessment/useUploadImages';

import { type Brand, BRANDS } from '../brands.ts';

/**
 * Shared by the skin and beard examples, so a new wording shows in both.
 */
const SELFIE = 'Click a selfie in which your full affected area is visible';
const CLOSE_UP = 'Click a zoomed in picture of the affected area';

/** For each concern the titles of its examples, by their pictures. */
const EXAMPLES = {
  Hair: { crown: 'Take a pic of your Crown', 'hair-line': 'Take a pic of your Hair Line' },
  Skin: { face: SELFIE, acne: CLOSE_UP },
  Beard: { beard: SELFIE, chin: CLOSE_UP },
  Nutrition: { face: 'Click a selfie in daylight' },
};

/**
 * Titles are lowercased to match the keys in `BRANDS`, so a new entry in `EXAMPLES` must be
 * spelled like its category. Tabs are numbered after the filter and have no gaps: a brand with
 * skin and nutrition but no beard gets Hair 1, Skin 2 and Nutrition 3.
 */
export const photoPages = (brand: Brand, origin: string) =>
  ({
    uploadImagesScreenData: {
      shareImagesTitle: 'Share Images with your Doctor',
      uploadImagesTitle: 'Upload Images',
      needHelpText: 'Need help? Check ',
      whatToUploadText: "'What to Upload'",
      uploadPhotosText: 'Please upload the photos to help our Doctors understand your condition better',
      suggestionText: 'You can upload 2 images at a time',
      uploadOneImageText: 'You have uploaded 1 image',
      uploadTwoImagesText: 'You have uploaded 2 images',
      checkedUploadedAssetUrl: `${origin}/images/icons/arrived.svg`,
      confidentialText: 'Your images are kept confidential',
      submitCtaLabel: 'Submit',
      cancelCtaLabel: 'Cancel',
      upArrowAssetUrl: `${origin}/images/up-arrow.svg`,
      whatToUploadBottomSheetText: 'What to upload ?',
    },
    uploadImagesSuccessScreenData: {
      checkMarkAssetUrl: `${origin}/images/icons/arrived.svg`,
      successText: 'Success!',
      imageSentText:
        'Your Images have been sent to your doctor, to review them to give you the best possible solutions.',
      continueCtaLabel: 'Continue',
    },
    whatToUploadBottomSheetData: {
      title: 'What to upload ?',
      tabsData: Object.entries(EXAMPLES)
        // The home page's card and the habit task ask for hair in every brand.
        .filter(([title]) => title === 'Hair' || title.toLowerCase() in BRANDS[brand].categories)
        .map(([title, examples], tab) => ({
          id: tab + 1,
          title,
          isSelected: false,
          data: Object.entries(examples).map(([picture, text], place) => ({
            id: place + 1,
            title: text,
            image: `${origin}/images/example-${picture}.svg`,
          })),
        })),
    },
  }) satisfies Sent<typeof imageUploadData>;

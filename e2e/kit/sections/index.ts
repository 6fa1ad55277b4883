import type { ComponentType } from 'react';
import { AppSheets } from './AppSheets';
import { Buttons } from './Buttons';
import { Choices } from './Choices';
import { Drawings } from './Drawings';
import { Headers } from './Headers';
import { Inputs } from './Inputs';
import { Layout } from './Layout';
import { PhotoBooks } from './PhotoBooks';
import { Photos } from './Photos';
import { PictureOrders } from './PictureOrders';
import { PlacedPhotos } from './PlacedPhotos';
import { Screens } from './Screens';
import { Shop } from './Shop';
import { SmallControls } from './SmallControls';
import { Stories } from './Stories';
import { Texts } from './Texts';

/** In the order of the page. Each is one file of this folder, and may hold several <Section>s. */
export const sections: ComponentType[] = [
  Texts,
  Buttons,
  Inputs,
  Choices,
  Layout,
  SmallControls,
  Headers,
  Photos,
  PictureOrders,
  // Above what comes late and would move them.
  Stories,
  Screens,
  PhotoBooks,
  PlacedPhotos,
  Drawings,
  AppSheets,
  Shop,
];

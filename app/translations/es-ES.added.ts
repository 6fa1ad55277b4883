/*
 * Holds a few Spanish texts in the same nested shape as the main Spanish table, at paths where
 * that table has no text. Merging has to descend key by key: StoryElement has only date here and
 * only text in the main table, so replacing whole sections would lose one of the two. The same
 * goes for app_screens, which here carries a single alert message.
 */
import type { TranslationTable } from './types';

/** What the table leaves to English, and screens show all the same. Merged into the table as it loads. */
const es: TranslationTable = {
  app_common: {
    forgot_password_url:
      '%WEB_APP%/en-GB/reset?utm_source=app&utm_medium=referral&utm_campaign=forgot_password',
  },
  app_stories: {
    NewStoryModal: { characterCount: { label: '{{count}} caracteres' } },
    PageEdit: {
      DeleteImage: { alert: { cancel: 'Cancelar', confirm: 'Sí', title: '¿Quieres borrar la foto?' } },
    },
    PhotoPlaceholder: { addPhoto: { label: 'añadir foto' } },
    StoryElement: { date: { placeholder: 'Añade la fecha' } },
    TemplateGallery: { frames: { label: '{{ count }} huecos' } },
    UploadStoryImage: {
      error: 'No hemos podido guardar la foto. Comprueba la conexión e inténtalo de nuevo.',
    },
  },
  app_servicedesk: { OrderQuestionEmail: { subject: 'Pregunta sobre el pedido {{orderId}}' } },
  app_screens: { ProductDetail: { alert: { continue_to_checkout_message: ' ' } } },
  app_components: {
    PictureOrderFilter: { filter: { all: 'Todos', fulfilled: 'Cerrados', pending: 'Abiertos' } },
  },
  app_iOSNotificationOnboarding: {},
};

export default es;

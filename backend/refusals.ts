import type { Localised } from '../app/shop/shop/types';

/** French, Dutch, German and Spanish, in this order. */
const languages = ['fr', 'nl', 'de', 'es'];

/**
 * What a member can be told, in the languages of the app. The other refusals answer the mistake of a program, and are
 * English only.
 */
const refusals: Record<string, string[]> = {
  'Please sign in again.': [
    'Reconnectez-vous.',
    'Log opnieuw in.',
    'Melde dich neu an.',
    'Vuelve a iniciar sesión.',
  ],
  'This is not an e-mail address.': [
    'Ce n’est pas une adresse e-mail.',
    'Dit is geen e-mailadres.',
    'Das ist keine E-Mail-Adresse.',
    'Esto no es una dirección de email.',
  ],
  'This e-mail address already has an account.': [
    'Cette adresse e-mail a déjà un compte.',
    'Dit e-mailadres heeft al een account.',
    'Diese E-Mail-Adresse hat schon ein Konto.',
    'Este email ya tiene una cuenta.',
  ],
  'A password has at least {{count}} characters.': [
    'Un mot de passe compte au moins {{count}} caractères.',
    'Een wachtwoord heeft minstens {{count}} tekens.',
    'Ein Passwort hat mindestens {{count}} Zeichen.',
    'Una contraseña tiene al menos {{count}} caracteres.',
  ],
  'We cannot find this address.': [
    'Nous ne trouvons pas cette adresse.',
    'We kunnen dit adres niet vinden.',
    'Wir finden diese Adresse nicht.',
    'No encontramos esta dirección.',
  ],

  'You are not a member yet.': [
    'Vous n’êtes pas encore membre.',
    'Je bent nog geen lid.',
    'Du bist noch kein Mitglied.',
    'Aún no tienes ninguna suscripción.',
  ],
  'Months that were paid ahead cannot be paused.': [
    'Les mois payés d’avance ne peuvent pas être mis en pause.',
    'Maanden die vooruit zijn betaald, kun je niet pauzeren.',
    'Im Voraus bezahlte Monate lassen sich nicht pausieren.',
    'Los meses pagados por adelantado no se pueden pausar.',
  ],

  'We cannot find this order.': [
    'Nous ne trouvons pas cette commande.',
    'We kunnen deze bestelling niet vinden.',
    'Wir finden diese Bestellung nicht.',
    'No encontramos este pedido.',
  ],
  'We cannot find this draft.': [
    'Nous ne trouvons pas ce projet.',
    'We kunnen dit concept niet vinden.',
    'Wir finden diesen Entwurf nicht.',
    'No encontramos este proyecto.',
  ],
  'This order was already sent.': [
    'Cette commande est déjà partie.',
    'Deze bestelling is al verstuurd.',
    'Diese Bestellung ist schon abgeschickt.',
    'Este pedido ya se ha enviado.',
  ],
  'This order was withdrawn.': [
    'Cette commande a été annulée.',
    'Deze bestelling is geannuleerd.',
    'Diese Bestellung wurde storniert.',
    'Este pedido se ha cancelado.',
  ],
  'This order is not paid yet.': [
    'Cette commande n’est pas encore payée.',
    'Deze bestelling is nog niet betaald.',
    'Diese Bestellung ist noch nicht bezahlt.',
    'Este pedido aún no está pagado.',
  ],
  'This set was printed before and cannot become a photo book.': [
    'Ce set photo a déjà été imprimé et ne peut pas devenir un livre photo.',
    'Deze fotoset is al eens afgedrukt en kan geen fotoboek worden.',
    'Dieses Fotoset wurde schon gedruckt und kann kein Fotobuch werden.',
    'Este set de fotos ya se imprimió y no puede convertirse en un fotolibro.',
  ],
  'Some prints have no photo yet.': [
    'Il manque encore des photos.',
    'Sommige prints hebben nog geen foto.',
    'Es fehlen noch Fotos.',
    'Aún faltan fotos.',
  ],

  'This was deleted.': [
    'C’est déjà supprimé.',
    'Dit is verwijderd.',
    'Das wurde gelöscht.',
    'Se ha borrado.',
  ],
  'We cannot find this photo book.': [
    'Nous ne trouvons pas ce livre photo.',
    'We kunnen dit fotoboek niet vinden.',
    'Wir finden dieses Fotobuch nicht.',
    'No encontramos este fotolibro.',
  ],
  'This photo book belongs to another member.': [
    'Ce livre photo appartient à un autre membre.',
    'Dit fotoboek is van een ander lid.',
    'Dieses Fotobuch gehört einem anderen Mitglied.',
    'Este fotolibro es de otra persona.',
  ],
  'We are still preparing this photo book.': [
    'Nous préparons encore ce livre photo.',
    'We zijn dit fotoboek nog aan het maken.',
    'Wir bereiten dieses Fotobuch noch vor.',
    'Aún estamos preparando este fotolibro.',
  ],
  'This photo book was ordered and stays as it is.': [
    'Ce livre photo est commandé et ne change plus.',
    'Dit fotoboek is besteld en blijft zoals het is.',
    'Dieses Fotobuch ist bestellt und bleibt, wie es ist.',
    'Este fotolibro está pedido y ya no cambia.',
  ],
  'This page has gone.': [
    'Cette page n’existe plus.',
    'Deze pagina bestaat niet meer.',
    'Diese Seite gibt es nicht mehr.',
    'Esta página ya no existe.',
  ],
  'This place has gone from the page.': [
    'Cet emplacement n’est plus sur la page.',
    'Deze plek staat niet meer op de pagina.',
    'Diesen Platz gibt es auf der Seite nicht mehr.',
    'Este hueco ya no está en la página.',
  ],
  'We cannot find the photo book in your cart. Please order it again.': [
    'Nous ne trouvons pas le livre photo de votre panier. Commandez-le à nouveau.',
    'We kunnen het fotoboek in je mandje niet vinden. Bestel het opnieuw.',
    'Wir finden das Fotobuch aus deinem Warenkorb nicht. Bestelle es neu.',
    'No encontramos el fotolibro de tu cesta. Pídelo de nuevo.',
  ],
  '{{name}}: your book needs {{count}} more pages.': [
    '{{name}} : il manque {{count}} pages à votre livre.',
    '{{name}}: je boek heeft nog {{count}} pagina’s nodig.',
    '{{name}}: Deinem Buch fehlen noch {{count}} Seiten.',
    '{{name}}: a tu libro le faltan {{count}} páginas.',
  ],
  '{{name}}: your book has {{count}} pages too many.': [
    '{{name}} : votre livre a {{count}} pages de trop.',
    '{{name}}: je boek heeft {{count}} pagina’s te veel.',
    '{{name}}: Dein Buch hat {{count}} Seiten zu viel.',
    '{{name}}: a tu libro le sobran {{count}} páginas.',
  ],

  'That was a lot of codes. Please wait a minute.': [
    'Cela fait beaucoup de codes. Patientez une minute.',
    'Dat waren veel codes. Wacht even een minuut.',
    'Das waren viele Codes. Warte eine Minute.',
    'Han sido muchos códigos. Espera un minuto.',
  ],
  'You can buy one membership at a time. Please take the others out.': [
    'Vous ne pouvez acheter qu’un abonnement à la fois. Retirez les autres.',
    'Je kunt één abonnement tegelijk kopen. Haal de andere uit je mandje.',
    'Du kannst nur ein Abo auf einmal kaufen. Nimm die anderen heraus.',
    'Solo puedes comprar una suscripción a la vez. Quita las demás.',
  ],
  'Your order has changed. Please look at it again.': [
    'Votre commande a changé. Vérifiez-la à nouveau.',
    'Je bestelling is veranderd. Bekijk hem nog eens.',
    'Deine Bestellung hat sich geändert. Sieh sie dir noch einmal an.',
    'Tu pedido ha cambiado. Revísalo de nuevo.',
  ],
  'This order was already placed.': [
    'Cette commande est déjà passée.',
    'Deze bestelling is al geplaatst.',
    'Diese Bestellung ist schon aufgegeben.',
    'Este pedido ya está hecho.',
  ],
  'This product is not sold.': [
    'Ce produit n’est plus en vente.',
    'Dit product verkopen we niet meer.',
    'Dieses Produkt verkaufen wir nicht mehr.',
    'Este producto ya no está a la venta.',
  ],
  'There is nothing to pay.': [
    'Il n’y a rien à payer.',
    'Er is niets te betalen.',
    'Es gibt nichts zu bezahlen.',
    'No hay nada que pagar.',
  ],
  'This took too long. Please start the payment again.': [
    'Cela a pris trop de temps. Recommencez le paiement.',
    'Dit duurde te lang. Begin opnieuw met betalen.',
    'Das hat zu lange gedauert. Starte die Zahlung noch einmal.',
    'Ha tardado demasiado. Empieza el pago de nuevo.',
  ],
  'Something went wrong on our side.': [
    'Un problème est survenu de notre côté.',
    'Er ging bij ons iets mis.',
    'Bei uns ist etwas schiefgegangen.',
    'Algo ha fallado por nuestra parte.',
  ],
};

/** Words that are not the same everywhere stand here by language. */
export type RefusalValues = Record<string, string | number | Localised<string>>;

/** The refusal in the language of the app that asked, which is "de" or "fr-FR" for example. */
export function refusalIn(language: string | undefined, text: string, values: RefusalValues = {}): string {
  const spoken = language?.slice(0, 2) ?? '';
  const translated = refusals[text]?.[languages.indexOf(spoken)] ?? text;
  return translated.replace(/\{\{(\w+)\}\}/g, (slot, name) => {
    const value = values[name] ?? slot;
    return String(typeof value === 'object' ? (value[spoken] ?? value.en) : value);
  });
}

import {Icons} from '@/brands/Icons';
import {Text} from '@/theme/Text';

const centered = {textAlign: 'center'} as const;

/** Shown when the shop has emptied the cart for an order, but the response with the order's number was lost. */
export const OrderWithoutNumber = () => (
  <>
    <Icons.Empty />
    <Text variant="headline" accessibilityRole="header" style={centered}>
      Comanda ta a fost trimisa
    </Text>
    <Text variant="lead" style={centered}>
      Conexiunea s-a intrerupt inainte sa primim numarul ei. Il gasesti in emailul de confirmare si in contul
      tau. Nu trimite comanda din nou decat daca nu ai primit niciun email.
    </Text>
  </>
);

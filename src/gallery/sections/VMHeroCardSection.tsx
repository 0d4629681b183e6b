import {VMHeroCard} from '@/components/VMHeroCard/VMHeroCard';
import {Example} from '@/gallery/Example';

const services = [
  {icon: 'truck', description: 'Livrare la usa ta', url: 'livrare', serviceType: 'delivery'},
  {icon: 'package', description: 'Retur in 30 de zile', url: 'retur', serviceType: 'product_return'},
  {icon: 'twox', description: 'De doua ori diferenta', url: 'diferenta', serviceType: 'twoXDifference'},
  {icon: 'shield', description: 'Extra garantie', url: 'garantie', serviceType: 'extra_warranty'},
];

export function VMHeroCardSection() {
  return (
    <Example title="Services">
      <VMHeroCard services={services} navigation={{navigate: () => undefined}} />
    </Example>
  );
}

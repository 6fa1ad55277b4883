import {
  ClassicMonthlyPackageId,
  ClassicYearlyPackageId,
  FamilyMonthlyPackageId,
  FamilyYearlyPackageId,
} from '@/shop/shop/skuGroups';

export const PrintSubscriptionPackages = [
  ClassicYearlyPackageId,
  ClassicMonthlyPackageId,
  FamilyMonthlyPackageId,
  FamilyYearlyPackageId,
];

export const packageIds = {
  classic: { monthly: ClassicMonthlyPackageId, yearly: ClassicYearlyPackageId },
  family: { monthly: FamilyMonthlyPackageId, yearly: FamilyYearlyPackageId },
};

export type PackageType = keyof typeof packageIds;
export type Period = keyof (typeof packageIds)[PackageType];
